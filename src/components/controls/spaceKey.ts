/** Only browsers need this: see `spaceKey.web.ts`. */
export const spaceKey: object = {};
