import type { QuizAnswer, QuizOption } from '@/records/quiz';

type Options = readonly QuizOption[] | undefined;

/** The keys of the chosen options, in the order shown. The flags run parallel to the options. */
export const selectedToAnswers = (selected: readonly boolean[], options: Options) =>
  (options ?? []).filter((_, index) => selected[index]).map(({ key }) => key);

export const answeredToSelected = (answers: QuizAnswer | undefined, options: Options) =>
  (options ?? []).map(({ key }) => Array.isArray(answers) && answers.includes(key));
