import { call, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { FOOD_ALLERGIES_QUESTION, QuizTypes } from '@/constants/quiz';
import { UnitSystems } from '@/constants/units';
import { Genders } from '@/constants/user';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { isCodeUnderWay } from '@/features/account/orderCode';
import { isOnTop, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { QuizAnswers, QuizQuestion } from '@/records/quiz';
import { handleApiError } from '@/utils/handleApiError';
import { isSameAddress } from '@/utils/isSameAddress';
import { ManualError } from '@/utils/ManualError';
import { getDeviceUnitSystem } from '@/utils/unitConversion';
import { buildQuizStages } from './buildQuizStages';
import { forgetFailures } from './forgetFailures';
import { getQuizApiByType } from './getQuizApiByType';
import { processQuizData } from './processQuizData';
import { judgeStep } from './quizLifecycleSaga';
import { selectMustNameFoods } from './selectMustNameFoods';

/** Opens a questionnaire, or goes on with the one that was left. */
export function* preQuizSaga() {
  yield* takeLeading(actions.quiz.openQuiz, handleOpenQuiz);
  yield* takeLatest(actions.quiz.finishFastAuthQuiz, handleFinishFastAuthQuiz);
  yield* takeLeading(actions.navigation.setNavigationReady, handleStart);
}

function* handleOpenQuiz({ payload: { quizType, fastAuth } }: ReturnType<typeof actions.quiz.openQuiz>) {
  yield* put(actions.ui.setOnSync.quiz());
  yield* put(forgetFailures());
  try {
    if (!(yield* call(prepareQuiz, quizType))) return;
    yield* put(actions.quiz.setCourse('underWay'));
    if (quizType === QuizTypes.GENERAL) {
      Analytics.maybeLogCustomEvent(AnalyticsEvents.QUIZ_START);
      yield* put(actions.user.updateUserSettings({ unit: getDeviceUnitSystem() }));
      yield* put(actions.quiz.setEmail((yield* select(selectors.user.getLead)).email));
    }
    if (fastAuth) yield* put(actions.quiz.finishFastAuthQuiz());
    else showQuiz();
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_get_quiz'));
  } finally {
    yield* put(actions.ui.setOnSync.quiz(false));
  }
}

const showQuiz = () => navigate(Routes.SharedNavigator, { screen: Routes.Quiz });

/** Whether there is a questionnaire of this kind to show. One that was left goes on, all others are fetched. */
function* prepareQuiz(type: QuizTypes): SagaGenerator<boolean> {
  const left = yield* select(selectors.quiz.getQuestions);
  const isLeft = left.length > 0 && (yield* select(selectors.quiz.getQuizType)) === type;
  if (isLeft && !(yield* select(mayMissAllergy))) {
    yield* call(judgeStep, left[yield* select(selectors.quiz.getCurrentStep)]);
    return true;
  }

  const version = type === QuizTypes.GENERAL ? yield* call(fetchVersion) : undefined;
  yield* put(actions.quiz.clearQuizState());
  const fetchQuiz = getQuizApiByType(type);
  if (!fetchQuiz) return false;
  const { data } = yield* call(fetchQuiz);
  handleApiError(data, 'unexpected_get_quiz');
  const questions = processQuizData(pickQuestions(data.questions, type));
  yield* put(actions.quiz.setQuestions(questions, type, buildQuizStages(questions), version));
  if (type === QuizTypes.MEALS) yield* call(recallAllergies, questions[0]);
  return true;
}

/**
 * Whether the questions about food were left half-way, and an allergy may be missing there: since then, the person may
 * have named one on another phone.
 */
const mayMissAllergy = (state: RootState) =>
  selectMustNameFoods(state) && selectors.nutrition.getAllergies(state) === undefined;

/** The stored allergies are chosen in advance: they hold until the person says otherwise. */
function* recallAllergies(firstQuestion: QuizQuestion | undefined): SagaGenerator<void> {
  const allergies = yield* select(selectors.nutrition.getAllergies);
  if (allergies === undefined) return;
  yield* put(actions.quiz.setAnswers({ [FOOD_ALLERGIES_QUESTION]: allergies }));
  yield* call(judgeStep, firstQuestion);
}

/** Nothing for a funnel whose questionnaire has no version. */
function* fetchVersion(): SagaGenerator<number | undefined> {
  const funnel = yield* select(selectors.user.getFunnel);
  const { data } = yield* call(Api.getFunnels);
  const entry = data[funnel];
  if (!entry) throw new ManualError('unexpected_get_quiz');
  return typeof entry.quiz === 'number' ? entry.quiz : undefined;
}

function pickQuestions(questions: readonly QuizQuestion[], type: QuizTypes) {
  if (type === QuizTypes.MEALS) return questions.filter((question) => question.is_nutrition);
  if (type !== QuizTypes.GENERAL) return questions;
  return questions.map((question, index) =>
    index === 0 ? { ...question, isWelcomeQuestion: true } : question,
  );
}

/**
 * If the app was closed between the first question and the sign-in, the person goes on where they were, without typing
 * their address again, and without internet. If they had gone back to the landing screen, they stay there.
 */
function* handleStart() {
  const isSignedIn = Boolean(yield* select(selectors.session.getSessionToken));
  const needsQuiz = yield* select(selectors.user.getNeedsQuiz);
  if (isSignedIn && !needsQuiz) yield* call(forgetRegistration);
  const email = yield* select(selectors.quiz.getEmail);
  const hasLeft = (yield* select(selectors.quiz.getCourse)) === 'left';
  // The address that was entered last. It can be another person's: a link may have opened the landing screen for them.
  const { email: lastEmail = email } = yield* select(selectors.user.getLead);
  const isOnTheWay = isSignedIn ? needsQuiz : !hasLeft && isSameAddress(email, lastEmail);
  if (!isOnTheWay || !isOnTop(Routes.Landing)) return;
  yield* put(actions.user.updateLead({ email }));
  const hasAnswered = !isSignedIn && Boolean(yield* select(selectors.user.getSurveySummary));
  yield* call(hasAnswered ? goOnAfterQuiz : resumeQuiz, email);
}

/**
 * Removes the answers, which are still here if the app was closed right after the sign-in. Removes the summary, too: it
 * may be out of date, and a new one is fetched when it is needed.
 */
function* forgetRegistration() {
  yield* put(actions.user.clearLead());
  const type = yield* select(selectors.quiz.getQuizType);
  if (type === QuizTypes.GENERAL) yield* put(actions.quiz.clearQuizState());
}

/** Opens the code screen if there is a code that is still good, otherwise the summary, from where one is ordered. */
function* goOnAfterQuiz(email: string | null | undefined) {
  if (email && (yield* call(isCodeUnderWay, email))) navigate(Routes.OTP, { email, isRegistering: true });
  else navigate(Routes.Summary);
}

function* resumeQuiz() {
  const type = yield* select(selectors.quiz.getQuizType);
  const questions = yield* select(selectors.quiz.getQuestions);
  const step = yield* select(selectors.quiz.getCurrentStep);
  if (type !== QuizTypes.GENERAL || step >= questions.length) return;
  yield* put(actions.quiz.setCourse('resumed'));
  yield* call(judgeStep, questions[step]);
  showQuiz();
}

/** Of somebody who wants to test what comes after the questions. */
const testersAnswers: QuizAnswers = {
  gender: Genders.MALE,
  had_exercise: 'yes',
  goal: 'goal_improve_mental',
  running_surface: 'trail',
  estimated_distance: '42_km_or_more',
  preferred_time: ['morning', 'mid_day'],
  weekday: [1, 3, 5],
  problems: ['none'],
  emotional_state: 'emotion_relaxed',
  would_like_meal_plan: 'meal_plan_no',
  age: 18,
  height: 182.88,
  weight: 81.6466,
  desired_weight: 77.1107,
  unit_system: UnitSystems.IMPERIAL,
  source: 'app',
  op_system: 'ios',
};

function* handleFinishFastAuthQuiz() {
  yield* put(actions.quiz.setAnswers(testersAnswers));
  yield* put(actions.quiz.postQuizAnswers());
}
