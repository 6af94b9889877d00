import { Platform } from 'react-native';
import { call, delay, put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { mayPassLater } from '@/api/mayPassLater';
import { TarvoAlertTypes } from '@/constants/alerts';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import {
  FOOD_ALLERGIES_QUESTION,
  HEALTH_PROBLEMS_QUESTION,
  QuizTypes,
  SpecialAnswers,
  WORKOUT_DAYS_QUESTION,
} from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { performLogin } from '@/features/account/performLogin';
import { changeWorkoutDays } from '@/features/plan/changeWorkoutDays';
import { goBackFrom, isOnTop, popToTopAndGoBack, reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { QuizAnswer, QuizAnswers } from '@/records/quiz';
import { handleApiError } from '@/utils/handleApiError';
import { ManualError } from '@/utils/ManualError';
import { forgetFailures } from './forgetFailures';

/** Hands the answers over, and fetches what the server makes of them. A second press changes nothing. */
export function* postQuizSaga() {
  yield* takeLeading(actions.quiz.postQuizAnswers, handlePostAnswers);
  yield* takeLeading(actions.quiz.fetchSuverySummary, handleFetchSummary);
}

/** A failure leaves every answer where it is, for another try. */
function* handlePostAnswers() {
  const type = yield* select(selectors.quiz.getQuizType);
  yield* put(actions.ui.setOnSync.quiz());
  yield* put(forgetFailures());
  try {
    if (!type) throw new ManualError('unexpected_post_quiz');
    const answers = yield* select(selectors.quiz.getAnswers);
    yield* call(rememberAllergies, type, answers[FOOD_ALLERGIES_QUESTION]);
    yield* call(finishQuiz[type], answers);
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_post_quiz'));
    if (type === QuizTypes.WORKOUT_DAYS) goBackFrom(Routes.Quiz);
  } finally {
    yield* put(actions.ui.setOnSync.quiz(false));
    if (type === QuizTypes.MEALS) goBackFrom(Routes.Quiz);
  }
}

/**
 * Stores the person's allergies. They are already chosen when the next questionnaire about food opens, so that nobody
 * loses one by a quick press on "Next". "None" isn't stored but asked again: the person may have named an allergy on
 * another phone since.
 */
function* rememberAllergies(type: QuizTypes, answer: QuizAnswer | undefined): SagaGenerator<void> {
  if (answer === undefined) return;
  const { getLead, getUserData } = selectors.user;
  const { email } = yield* select(type === QuizTypes.GENERAL ? getLead : getUserData);
  yield* put(actions.nutrition.rememberAllergies(namesProblem(answer) ? { answer, email } : undefined));
}

const finishQuiz: Record<QuizTypes, (answers: QuizAnswers) => SagaGenerator<void>> = {
  *[QuizTypes.GENERAL](answers) {
    const needsQuiz = yield* select(selectors.user.getNeedsQuiz);
    yield* call(needsQuiz ? finishClient : finishLead, answers);
  },

  *[QuizTypes.MEALS](answers) {
    const namesAllergy = namesProblem(answers[FOOD_ALLERGIES_QUESTION]);
    yield* put(actions.nutrition.sendAnswers(yield* call(withSource, answers), namesAllergy));
    yield* put(actions.user.setWantsMeals(true));
    yield* put(actions.quiz.clearQuizState());
  },

  *[QuizTypes.WORKOUT_DAYS](answers) {
    const days = toServerDays(answers[WORKOUT_DAYS_QUESTION]);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.PLAN_EDITED, {
      workoutDaysFrom: yield* select(selectors.user.getWorkoutsPerWeek),
      workoutDaysTo: days.length,
      weekdays: days.join('-'),
    });
    yield* changeWorkoutDays(days);
    // If the page closed at once, nobody would believe that the days were changed.
    yield* delay(1000);
    if (isOnTop(Routes.Quiz)) popToTopAndGoBack();
    yield* put(actions.quiz.clearQuizState());
  },
};

/** Somebody who has an account, and until now no answers. */
function* finishClient(answers: QuizAnswers): SagaGenerator<void> {
  const { data } = yield* call(Api.postExistingUserQuizAnswers, yield* call(toPayload, answers));
  checkAcceptance(data);
  yield* put(actions.user.setNeedsQuiz(false));
  yield* call(performLogin, yield* select(selectors.user.getUserEmail));
  reset(Routes.ClientNavigator);
  yield* put(actions.quiz.clearQuizState());
  yield* put(actions.user.clearLead());
}

/** Somebody new. The answers stay until they have signed in. */
function* finishLead(answers: QuizAnswers): SagaGenerator<void> {
  const lead = yield* select(selectors.user.getLead);
  let code = yield* select(selectors.quiz.getLeadCode);
  // The answers may have arrived before, and only the summary has failed. Sent again, they would make a second lead.
  if (!code) {
    const { data } = yield* call(Api.postQuizAnswers, lead.funnel, yield* call(toPayload, answers));
    code = checkAcceptance(data);
    yield* put(actions.quiz.setLeadCode(code));
  }
  const hasHealthProblem = namesProblem(answers[HEALTH_PROBLEMS_QUESTION]);
  yield* put(actions.user.updateLead({ code, surveySummary: null, hasHealthProblem }));
  yield* put(actions.quiz.fetchSuverySummary());
  yield* put(actions.ui.push(Routes.LeadNavigator, { screen: Routes.Calculating }));
}

const namesProblem = (answer: QuizAnswer | undefined) =>
  Array.isArray(answer) && answer.some((problem) => !SpecialAnswers.includes(problem));

function checkAcceptance(body: Parameters<typeof handleApiError>[0] & { code?: string }) {
  handleApiError(body, 'unexpected_post_quiz');
  if (!body?.code) throw new ManualError('unexpected_post_quiz');
  return body.code;
}

function* toPayload(answers: QuizAnswers): SagaGenerator<QuizAnswers> {
  return {
    ...(yield* call(withSource, answers)),
    op_system: Platform.OS,
    [WORKOUT_DAYS_QUESTION]: toServerDays(answers[WORKOUT_DAYS_QUESTION]),
  };
}

function* withSource(answers: QuizAnswers): SagaGenerator<QuizAnswers> {
  return { ...answers, unit_system: yield* select(selectors.user.getUnitSystem), source: 'app' };
}

/** The server counts weekdays from 1. */
const toServerDays = (answer: QuizAnswer | undefined) =>
  Array.isArray(answer) ? answer.map((day) => Number(day) + 1) : [];

/**
 * Fetches the summary: with `useUserId` that of the signed-in client, otherwise that of the lead. The lead's account
 * gets its address first.
 */
function* handleFetchSummary({ payload: useUserId }: ReturnType<typeof actions.quiz.fetchSuverySummary>) {
  const lead = yield* select(selectors.user.getLead);
  if (lead.surveySummary) return;
  yield* put(actions.ui.setOnSync.summary());
  try {
    const code = useUserId ? yield* select(selectors.user.getUserId) : lead.code;
    if (!code) throw new ManualError('unexpected_summary');
    if (!useUserId) yield* call(openAccount, code, lead.email);
    const { data } = yield* call(Api.getSummary, code);
    handleApiError(data, 'unexpected_summary');
    yield* put(actions.user.updateLead({ surveySummary: data }));
  } catch (error) {
    // The server has no use for this lead any more: the next try makes a new one.
    if (!mayPassLater(error)) yield* put(actions.quiz.setLeadCode(undefined));
    const type = useUserId ? TarvoAlertTypes.UNASKED : undefined;
    yield* put(actions.ui.handleError(error, 'unexpected_summary', type));
  } finally {
    yield* put(actions.ui.setOnSync.summary(false));
  }
}

function* openAccount(leadCode: string, email: string | null | undefined) {
  Analytics.maybeSetUserProperty(AnalyticsUserProperties.LEAD_ID, leadCode);
  if (!email) throw new ManualError('unexpected_summary');
  const { data } = yield* call(Api.setLeadEmail, leadCode, email);
  handleApiError(data, 'unexpected_summary');
}
