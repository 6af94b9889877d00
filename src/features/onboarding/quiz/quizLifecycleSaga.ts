import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  FOOD_ALLERGIES_QUESTION,
  QuizMealAnswerYes,
  QuizMealStage,
  QuizQuestionTypes,
  QuizTypes,
  QuizWantMealsQuestion,
  quizQuestionsWithNumberInput,
} from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { goBack } from '@/navigation/navigationService';
import type { QuizAnswer, QuizQuestion, QuizStage } from '@/records/quiz';
import { selectIsSending } from './selectIsSending';

/** From question to question, without a word to the server. */
export function* quizLifecycleSaga() {
  yield* takeLatest(actions.quiz.goToNext, handleGoToNext);
  yield* takeLatest(actions.quiz.goToPrevious, handleGoToPrevious);
  yield* takeLatest(actions.quiz.setQuestionAnswer, handleAnswer);
}

function* handleGoToNext({ payload: skipMeals }: ReturnType<typeof actions.quiz.goToNext>) {
  if (yield* select(selectIsSending)) return;
  const { currentStep, questions, wantsMeals, stages } = yield* select(selectors.quiz.getOnQuizAnswerData);
  const meals = skipMeals && !wantsMeals ? findMeals(stages) : undefined;
  const nextStep = meals?.start === currentStep + 1 ? meals.end : currentStep + 1;
  const nextQuestion = questions[nextStep];
  if (!nextQuestion) {
    yield* put(actions.quiz.postQuizAnswers());
    return;
  }
  yield* call(reportAnswer, questions[currentStep], currentStep);
  yield* put(actions.quiz.setCurrentStep(nextStep));
  yield* call(judgeStep, nextQuestion);
}

const findMeals = (stages: readonly QuizStage[]) => stages.find(({ name }) => name === QuizMealStage);

function* reportAnswer(question: QuizQuestion | undefined, step: number) {
  if (!question || (yield* select(selectors.quiz.getQuizType)) !== QuizTypes.GENERAL) return;
  const answer = yield* select(selectors.quiz.getAnswer(question.key));
  Analytics.maybeLogCustomEvent(AnalyticsEvents.QUIZ_NEXT, {
    question: question.key,
    index: step + 1,
    answer: Array.isArray(answer) ? answer.join(',') : answer,
  });
}

function* handleGoToPrevious({ payload: skipMeals }: ReturnType<typeof actions.quiz.goToPrevious>) {
  if (yield* select(selectIsSending)) return;
  const { currentStep, wantsMeals, stages } = yield* select(selectors.quiz.getOnQuizAnswerData);
  const meals = skipMeals && !wantsMeals ? findMeals(stages) : undefined;
  const previousStep = (meals?.end === currentStep ? meals.start : currentStep) - 1;
  const isResumed = (yield* select(selectors.quiz.getCourse)) === 'resumed';
  if (previousStep < 0 || isResumed) {
    yield* put(actions.quiz.setCourse('left'));
    goBack();
    return;
  }
  // Nobody gets past a question without an answer to it.
  yield* put(actions.quiz.setCurrentValid(true));
  yield* put(actions.quiz.setCurrentStep(previousStep));
}

const typesThatNeedAnOption: readonly string[] = [
  QuizQuestionTypes.MultipleAnswers,
  QuizQuestionTypes.WorkoutDays,
];

/**
 * Whether the person can go on from the question that has just come into view. For figures, `QuizNumberInput` decides
 * that.
 */
export function* judgeStep(question: QuizQuestion | undefined): SagaGenerator<void> {
  if (question && quizQuestionsWithNumberInput.includes(question.key)) return;
  const answer = question && (yield* select(selectors.quiz.getAnswer(question.key)));
  // Nobody may go on without naming an allergy or choosing "none": no answer doesn't mean that they can eat everything.
  const needsOption =
    question?.key === FOOD_ALLERGIES_QUESTION || typesThatNeedAnOption.includes(question?.type ?? '');
  yield* put(actions.quiz.setCurrentValid(isAnswered(answer, !needsOption)));
}

function* handleAnswer({ payload }: ReturnType<typeof actions.quiz.setQuestionAnswer>) {
  const { question, answer, canBeEmpty = false, dontValidate } = payload;
  if (dontValidate) return;
  const type = yield* select(selectors.quiz.getQuizType);
  if (type === QuizTypes.GENERAL && question === QuizWantMealsQuestion) {
    yield* put(actions.quiz.setWantsMeals(answer === QuizMealAnswerYes));
  }
  yield* put(actions.quiz.setCurrentValid(isAnswered(answer, canBeEmpty)));
}

const isAnswered = (answer: QuizAnswer | undefined, canBeEmpty: boolean) =>
  Array.isArray(answer) ? canBeEmpty || answer.length > 0 : Boolean(answer);
