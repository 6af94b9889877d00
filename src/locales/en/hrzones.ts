export const hrzones = {};
