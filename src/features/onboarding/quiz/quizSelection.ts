import { allOrNothingQuestions, SpecialAnswers } from '@/constants/quiz';
import type { QuizAnswer, QuizOption } from '@/records/quiz';

type Options = readonly QuizOption[] | undefined;

/** The keys of the chosen options, in the order shown. The flags run parallel to the options. */
export const selectedToAnswers = (selected: readonly boolean[], options: Options) =>
  (options ?? []).filter((_, index) => selected[index]).map(({ key }) => key);

export const answeredToSelected = (answers: QuizAnswer | undefined, options: Options) =>
  (options ?? []).map(({ key }) => Array.isArray(answers) && answers.includes(key));

const isSpecial = ({ key }: QuizOption) => SpecialAnswers.includes(key);

/** What is chosen once an option has been pressed: "none", say, goes together with nothing else. */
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

/** What can be chosen for somebody who has not answered yet: never an illness that they have not named. */
export const findUsualOption = (question: string, options: readonly QuizOption[]) =>
  allOrNothingQuestions.includes(question) ? options.find(isSpecial) : undefined;
