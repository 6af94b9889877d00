/** For browsers. */
export const spaceKey: object = {};
