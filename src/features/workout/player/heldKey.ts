/** For browsers. */
export const heldKey = (_onHold: () => void): object => ({});
