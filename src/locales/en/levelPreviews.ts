export const levelPreviews = {};
