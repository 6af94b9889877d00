import { allOrNothingQuestions, SpecialAnswers } from '@/constants/quiz';
import type { QuizAnswer, QuizOption } from '@/records/quiz';

type Options = readonly QuizOption[] | undefined;

/** The keys of the chosen options. `selected` has one value for each option, in the same order. */
export const selectedToAnswers = (selected: readonly boolean[], options: Options) =>
  (options ?? []).filter((_, index) => selected[index]).map(({ key }) => key);

export const answeredToSelected = (answers: QuizAnswer | undefined, options: Options) =>
  (options ?? []).map(({ key }) => Array.isArray(answers) && answers.includes(key));

const isSpecial = ({ key }: QuizOption) => SpecialAnswers.includes(key);

/**
 * Which options are chosen after one was pressed. Some of them, such as "none", can't be chosen together with others.
 */
export function toggleOption(
  question: string,
  options: readonly QuizOption[],
  selected: readonly boolean[],
  pressed: QuizOption,
): boolean[] {
  const isChosen = !selected[options.indexOf(pressed)];
  const isExclusive = isChosen && allOrNothingQuestions.includes(question);
  return options.map((option, index) => {
    if (option === pressed) return isChosen;
    return Boolean(selected[index]) && !(isExclusive && (isSpecial(pressed) || isSpecial(option)));
  });
}

/**
 * The option that is chosen before the person has answered, such as "none". It is never one that they have to name
 * themselves, such as an illness.
 */
export const findUsualOption = (question: string, options: readonly QuizOption[]) =>
  allOrNothingQuestions.includes(question) ? options.find(isSpecial) : undefined;
