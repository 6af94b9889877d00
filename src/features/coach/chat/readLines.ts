/** Each line of a text gets a bubble of its own, and an empty one gets none. */
export const readLines = (text = '') => text.split(/\r?\n/).filter((line) => line.trim());
