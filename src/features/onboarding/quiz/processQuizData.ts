import {
  allOrNothingQuestions,
  DEPRECATED_YES_NO_QUIZ_TYPE,
  DIET_QUESTION,
  QuizQuestionTypes,
  quizKeysReplaceType,
  quizKeysToSelectionLabel,
  SpecialAnswerKey,
} from '@/constants/quiz';
import type { QuizOption, QuizQuestion } from '@/records/quiz';

const { NONE, ALL } = SpecialAnswerKey;

/** The server's questions, made ready to be shown. */
export const processQuizData = (questions: readonly QuizQuestion[]): QuizQuestion[] =>
  questions.map((question) => {
    const isYesNo = question.type === DEPRECATED_YES_NO_QUIZ_TYPE;
    const options = isYesNo ? yesAndNo : question.options_text;
    return {
      ...question,
      type: quizKeysReplaceType[question.key] ?? (isYesNo ? QuizQuestionTypes.SingleChoice : question.type),
      options_text: options ? processOptions(question.key, options) : undefined,
      selectionLabel: quizKeysToSelectionLabel[question.key] ?? question.selectionLabel,
    };
  });

const yesAndNo = ['yes', 'no'].map((key) => ({ key, text: key }));

function processOptions(question: string, options: QuizOption[]) {
  if (question === DIET_QUESTION) {
    return options.map((option) => (option.key === NONE ? { ...option, text: 'nonRestricted' } : option));
  }
  return allOrNothingQuestions.includes(question) ? [NONE, ALL].reduce(putFirst, options) : options;
}

function putFirst(options: QuizOption[], special: string) {
  const others = options.filter(({ key }) => key !== special);
  return others.length < options.length ? [{ key: special, text: special }, ...others] : options;
}
