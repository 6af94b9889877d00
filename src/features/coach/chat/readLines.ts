/** Each line of a text gets its own bubble. Empty lines get none. */
export const readLines = (text = '') => text.split(/\r?\n/).filter((line) => line.trim());
