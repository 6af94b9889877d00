/** Only browsers need it: see `heldKey.web.ts`. */
export const heldKey = (_onHold: () => void): object => ({});
