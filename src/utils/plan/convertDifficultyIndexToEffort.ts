const efforts = [10, 9, 6, 3, 1];

/** The watch offers five answers, the hardest first. Returns the effort, from 1 to 10, for the answer at this index. */
export const convertDifficultyIndexToEffort = (index: number): number | undefined => efforts[index];
