const efforts = [10, 9, 6, 3, 1];

/** The five answers that the watch offers, the hardest first, on the scale from 1 to 10. */
export const convertDifficultyIndexToEffort = (index: number): number | undefined => efforts[index];
