import { fork } from 'typed-redux-saga';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { Api } from '@/api/Api';
import { cancelAllRequests, changeBaseUrl, removeAuthorizationHeader } from '@/api/apiClient';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { userSaga } from '@/features/account/userSaga';
import * as navigation from '@/navigation/navigationService';
import type { QuizAnswer } from '@/records/quiz';
import { signIn, signUp } from '../../../../server/testing/signUp';
import { startBackend } from '../../../../server/testing/startBackend';
import { phoneLocale } from '../../../../test/phone/deviceLocale';
import { startStore } from '../../../../test/startStore';
import { quizSaga } from './quizSaga';

vi.mock('@/navigation/navigationService', () => ({
  navigate: vi.fn(),
  reset: vi.fn(),
  goBack: vi.fn(),
  goBackFrom: vi.fn(),
  popToTopAndGoBack: vi.fn(),
  isOnTop: () => true,
}));

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
  changeBaseUrl(backend.url);
});
afterAll(() => backend.close());

type Left = Parameters<typeof startStore>[1];
type Store = ReturnType<typeof startStore>;
let store: Store;
/** A start of the app, with what an earlier one has left. */
const start = (left: Left = {}) => {
  store = startStore(function* () {
    yield* fork(userSaga);
    yield* fork(quizSaga);
  }, left);
};

beforeEach(() => {
  phoneLocale.isMetric = true;
  vi.clearAllMocks();
  removeAuthorizationHeader();
});
afterEach(() => {
  store.kill();
  cancelAllRequests();
  backend.context.faults.clear();
  vi.restoreAllMocks();
});

const quiz = () => store.getState().quiz;
const question = () => quiz().questions[quiz().currentStep]?.key;
const isIdle = () => vi.waitFor(() => expect(store.getState().ui.onSync.quiz.loading).toBe(false));

async function open(type: QuizTypes = QuizTypes.GENERAL) {
  store.dispatch(actions.quiz.openQuiz(type));
  await isIdle();
}

function answer(key: string, value: QuizAnswer) {
  store.dispatch(actions.quiz.setQuestionAnswer(key, value));
  store.dispatch(actions.quiz.goToNext());
}

const runnersAnswers = {
  gender: 'male',
  weekday: [0, 2],
  age: 40,
  height: 180,
  weight: 90,
  desired_weight: 85,
};
const atTheEnd = (questions = quiz().questions) => ({ currentStep: questions.length - 1 });

/** A new person who has come to the last question. */
async function startAtTheEnd() {
  start({ user: { lead: { email: `${crypto.randomUUID()}@example.com` } } });
  await open();
  store.dispatch(actions.quiz.setAnswers(runnersAnswers));
  store.dispatch(actions.quiz.setCurrentStep(atTheEnd().currentStep));
}
const finish = async () => {
  store.dispatch(actions.quiz.goToNext());
  await isIdle();
  await vi.waitFor(() => expect(store.getState().ui.onSync.summary.loading).toBe(false));
};

describe('opening', () => {
  it('prepares the questions, and starts in the units of the phone', async () => {
    phoneLocale.isMetric = false;
    start();
    await open();
    expect(quiz()).toMatchObject({ type: 'general', quizVersion: 1, currentStep: 0 });
    expect(
      quiz()
        .questions.map(({ isWelcomeQuestion = false }) => isWelcomeQuestion)
        .indexOf(true, 1),
    ).toBe(-1);
    expect(quiz().questions[0]?.isWelcomeQuestion).toBe(true);
    expect(store.getState().user.settings.unit).toBe('imperial');
    expect(navigation.navigate).toHaveBeenCalledWith('Shared', { screen: 'Quiz' });
  });

  it('shows a message and no questionnaire when the questions can’t be fetched', async () => {
    start();
    backend.context.faults.add({ path: '/api/funnels/6/quizzes', status: 500 });
    await open();
    expect(navigation.navigate).not.toHaveBeenCalled();
    expect(store.dispatchedOf(actions.ui.handleError)).toMatchObject([
      { payload: { fallback_message: 'unexpected_get_quiz' } },
    ]);
  });

  it('goes on where it was left, without asking the server', async () => {
    await startAtTheEnd();
    backend.context.faults.add({ path: '/api/*', lost: 'request' });
    await open();
    expect(quiz()).toMatchObject({ answers: runnersAnswers, ...atTheEnd() });
    expect(navigation.navigate).toHaveBeenCalledTimes(2);
    expect(store.dispatchedOf(actions.ui.handleError)).toEqual([]);
  });

  it('another questionnaire takes the place of the one that was left', async () => {
    await startAtTheEnd();
    await open(QuizTypes.WORKOUT_DAYS);
    expect(quiz()).toMatchObject({ type: 'workout_days', answers: {}, currentStep: 0, quizVersion: -1 });
    await open(QuizTypes.WORKOUT_DAYS);
    expect(quiz().questions).toHaveLength(1);
  });
});

describe('a restart', () => {
  it.each<[string, { step: number; hasLeft?: boolean; token?: string; needsQuiz?: boolean }, boolean]>([
    ['leads back to the question on the screen, even without internet', { step: 12 }, true],
    ['leads back to the first question, too', { step: 0 }, true],
    ['doesn’t lead back if the person had left the questionnaire', { step: 0, hasLeft: true }, false],
    ['doesn’t lead back if they have signed in since', { step: 12, token: 'token' }, false],
    ['leads back if a client still has to answer', { step: 12, token: 'token', needsQuiz: true }, true],
  ])('%s', async (_, { step, hasLeft = false, token = null, needsQuiz = false }, isResumed) => {
    await startAtTheEnd();
    store.dispatch(actions.quiz.setCurrentStep(step));
    if (hasLeft) store.dispatch(actions.quiz.goToPrevious());
    const stored = quiz();
    store.kill();
    vi.clearAllMocks();
    backend.context.faults.add({ path: '/api/*', lost: 'request' });
    start({ quiz: stored, session: { token }, user: { needsQuiz } });
    store.dispatch(actions.navigation.setNavigationReady());
    expect(navigation.navigate).toHaveBeenCalledTimes(isResumed ? 1 : 0);
    // After a sign-in, the server has the answers.
    if (token && !needsQuiz) expect(quiz().answers).toEqual({});
    else expect(quiz()).toMatchObject({ answers: runnersAnswers, currentStep: step });
    if (isResumed) expect(store.getState().user.lead.email).toBe(stored.email);
  });

  it.each<[string, { minutes?: number; hasLeft?: boolean; token?: string }, unknown[]?]>([
    ['opens the code screen if a code was sent', { minutes: 9 }, ['OTP', { isRegistering: true }]],
    ['shows the summary again if no code was sent', {}, ['Summary']],
    ['shows the summary again if the code is too old', { minutes: 11 }, ['Summary']],
    ['stays on the landing screen if the person had gone back there', { minutes: 1, hasLeft: true }],
    ['opens nothing if they have signed in since', { token: 'token' }],
  ])('after the last question %s', async (_, { minutes = 0, hasLeft, token = null }, opened) => {
    await startAtTheEnd();
    await finish();
    const { quiz: storedQuiz, user } = store.getState();
    const email = String(user.lead.email);
    store.kill();
    vi.clearAllMocks();
    backend.context.faults.add({ path: '/api/*', lost: 'request' });
    const at = new Date(Date.now() - minutes * 60_000).toISOString();
    const codeOrder = minutes ? { email, at } : undefined;
    start({
      quiz: { ...storedQuiz, course: hasLeft ? 'left' : 'underWay' },
      user: { lead: user.lead },
      session: { token, codeOrder },
    });
    store.dispatch(actions.navigation.setNavigationReady());
    expect(navigation.navigate).toHaveBeenCalledTimes(opened ? 1 : 0);
    const [route, params] = opened ?? [];
    if (params) expect(navigation.navigate).toHaveBeenCalledWith(route, { email, ...params });
    else if (route) expect(navigation.navigate).toHaveBeenCalledWith(route);
    expect(store.getState().user.lead).toEqual(token ? { funnel: 6 } : user.lead);
  });

  it('lets the person go back to a mistyped address at once, and keeps their answers', async () => {
    await startAtTheEnd();
    const stored = { ...quiz(), currentStep: 12 };
    store.kill();
    start({ quiz: stored });
    store.dispatch(actions.navigation.setNavigationReady());
    vi.clearAllMocks();
    store.dispatch(actions.quiz.goToPrevious());
    expect(navigation.goBack).toHaveBeenCalledOnce();
    expect(quiz()).toMatchObject({ answers: runnersAnswers, currentStep: 12, email: stored.email });

    store.dispatch(actions.user.updateLead({ email: 'corrected@example.com' }));
    await open();
    expect(quiz()).toMatchObject({ currentStep: 12, email: 'corrected@example.com' });
    store.dispatch(actions.quiz.goToPrevious());
    expect(quiz().currentStep).toBe(11);
    expect(navigation.goBack).toHaveBeenCalledOnce();
  });
});

describe('from question to question', () => {
  it('goes on at once, and leaves out the questions about food only if no meal plan is wanted', async () => {
    const log = vi.spyOn(Analytics, 'maybeLogCustomEvent');
    start();
    await open();
    answer('gender', 'male');
    expect(question()).toBe('had_exercise');
    expect(quiz().currentValid).toBe(false);
    store.dispatch(actions.quiz.setCurrentStep(5));
    answer('preferred_time', ['morning', 'mid_day']);
    expect(log).toHaveBeenLastCalledWith('Quiz_Next_Question', {
      question: 'preferred_time',
      index: 6,
      answer: 'morning,mid_day',
    });
    store.dispatch(actions.quiz.setCurrentStep(9));
    answer('would_like_meal_plan', 'meal_plan_no');
    expect(question()).toBe('age');
    store.dispatch(actions.quiz.goToPrevious());
    expect(question()).toBe('would_like_meal_plan');
    answer('would_like_meal_plan', 'meal_plan_yes');
    expect(question()).toBe('allergies');
    store.dispatch(actions.quiz.setCurrentStep(15));
    answer('diet', 'none');
    expect(question()).toBe('age');
    store.dispatch(actions.quiz.goToPrevious());
    expect(question()).toBe('diet');
  });

  it('goes back from the first question to the screen before, and keeps the answers', async () => {
    start();
    await open();
    store.dispatch(actions.quiz.setQuestionAnswer('gender', 'male'));
    store.dispatch(actions.quiz.goToPrevious());
    expect(navigation.goBack).toHaveBeenCalled();
    expect(quiz().answers).toEqual({ gender: 'male' });
  });

  it('goes on from some questions only if an option was chosen', async () => {
    start();
    await open();
    const isValidWith = (key: string, value: QuizAnswer) => {
      store.dispatch(actions.quiz.setAnswers({ [key]: value }));
      store.dispatch(actions.quiz.setCurrentStep(quiz().questions.findIndex((it) => it.key === key) - 1));
      store.dispatch(actions.quiz.goToNext(false));
      return quiz().currentValid;
    };
    expect(isValidWith('preferred_time', [])).toBe(false);
    expect(isValidWith('weekday', [])).toBe(false);
    expect(isValidWith('allergies', [])).toBe(false);
    expect(isValidWith('no_fruits', [])).toBe(true);
    store.dispatch(actions.quiz.setQuestionAnswer('no_fruits', []));
    expect(quiz().currentValid).toBe(false);
  });
});

describe('a new person’s answers', () => {
  it('open an account, and are kept until somebody has signed in', async () => {
    const post = vi.spyOn(Api, 'postQuizAnswers');
    await startAtTheEnd();
    store.dispatch(actions.user.updateLead({ surveySummary: { bmi: 99 } as never }));
    store.dispatch(actions.quiz.goToNext());
    store.dispatch(actions.quiz.goToNext());
    await vi.waitFor(() => expect(store.getState().user.lead.surveySummary?.bmi).toBe(27.8));
    expect(post).toHaveBeenCalledExactlyOnceWith(6, {
      ...runnersAnswers,
      weekday: [1, 3],
      unit_system: 'metric',
      source: 'app',
      op_system: expect.any(String),
    });
    expect(store.dispatchedOf(actions.ui.push)).toMatchObject([
      { payload: { route: 'Lead', params: { screen: 'Calculating' } } },
    ]);
    const { email, code } = store.getState().user.lead;
    expect((await signIn(backend.url, String(email))).code).toBe(code);
    expect(quiz()).toMatchObject({ answers: runnersAnswers, email });
  });

  it('can’t be left or sent a second time while they are on their way', async () => {
    const post = vi.spyOn(Api, 'postQuizAnswers');
    await startAtTheEnd();
    backend.context.faults.add({ path: '/api/leads/*', delay: 200 });
    store.dispatch(actions.quiz.goToNext());
    store.dispatch(actions.quiz.goToPrevious());
    expect(quiz()).toMatchObject(atTheEnd());
    await vi.waitFor(() => expect(store.dispatchedOf(actions.ui.push)).toHaveLength(1));
    expect(store.getState().ui.onSync.summary.loading).toBe(true);
    store.dispatch(actions.quiz.goToPrevious());
    store.dispatch(actions.quiz.goToNext());
    expect(quiz()).toMatchObject(atTheEnd());
    await vi.waitFor(() => expect(store.getState().user.lead.surveySummary?.client_weight).toBe(90));
    expect(post).toHaveBeenCalledOnce();
  });

  it('are remembered when they name a health problem, so that nobody is told running is safe', async () => {
    await startAtTheEnd();
    store.dispatch(actions.quiz.setQuestionAnswer('problems', ['heart_issues']));
    await finish();
    expect(store.getState().user.lead.hasHealthProblem).toBe(true);
  });

  it('stay where they are when the connection drops, for another try', async () => {
    await startAtTheEnd();
    backend.context.faults.add({ path: '/api/funnels/*', lost: 'request', times: 1 });
    await finish();
    expect(quiz()).toMatchObject({ answers: runnersAnswers, ...atTheEnd() });
    expect(store.dispatchedOf(actions.ui.push)).toEqual([]);
    store.dispatch(actions.ui.addAlert({ title: 'That went wrong' }));
    await finish();
    expect(store.getState().user.lead.surveySummary).toMatchObject({ client_age: 40 });
    expect(store.getState().ui.alerts).toEqual([]);
  });

  it('are posted again after a failed summary only if they have changed', async () => {
    const post = vi.spyOn(Api, 'postQuizAnswers');
    await startAtTheEnd();
    backend.context.faults.add({ path: '/api/leads/*', method: 'GET', status: 503, times: 2 });
    await finish();
    const { code } = store.getState().user.lead;
    expect(code).toEqual(expect.any(String));
    expect(quiz().answers).toEqual(runnersAnswers);
    const { quiz: stored } = store.getState();
    store.kill();
    start({ quiz: stored });
    store.dispatch(actions.navigation.setNavigationReady());
    await finish();
    expect(post).toHaveBeenCalledTimes(1);

    store.dispatch(actions.quiz.setQuestionAnswer('desired_weight', 80));
    await finish();
    expect(post).toHaveBeenCalledTimes(2);
    const { lead } = store.getState().user;
    expect(lead.surveySummary).toMatchObject({ desired_weight_in_kg: 80 });
    expect((await signIn(backend.url, String(lead.email))).code).toBe(lead.code);
  });

  it('are posted again if the server doesn’t know the first ones any more', async () => {
    await startAtTheEnd();
    backend.context.faults.add({ path: '/api/leads/*', status: 404, times: 1 });
    await finish();
    const { code } = store.getState().user.lead;
    await finish();
    expect(store.getState().user.lead.surveySummary).toMatchObject({ client_age: 40 });
    expect(store.getState().user.lead.code).not.toBe(code);
  });

  it('of a tester are given by the app', async () => {
    start({ user: { lead: { email: 'tester@example.com' } } });
    store.dispatch(actions.quiz.openQuiz(QuizTypes.GENERAL, true));
    await vi.waitFor(() =>
      expect(store.getState().user.lead.surveySummary).toMatchObject({ client_age: 18 }),
    );
    expect(navigation.navigate).not.toHaveBeenCalled();
  });
});

describe('a client’s answers', () => {
  it('end the questionnaire for good, even if the profile doesn’t come', async () => {
    const email = 'late@example.com';
    await backend.call('POST', '/dev/clients', { email });
    await backend.call('POST', '/api/auth/init', { email });
    const { body: mail } = await backend.call<{ code: string }>('GET', `/dev/codes/${email}`);
    const { body } = await backend.call<{ id_token: string }>('POST', '/api/auth', { email, otp: mail.code });
    start({ session: { token: body.id_token }, user: { needsQuiz: true } });
    await open();
    store.dispatch(actions.quiz.setAnswers(runnersAnswers));
    store.dispatch(actions.quiz.setCurrentStep(atTheEnd().currentStep));
    backend.context.faults.add({ path: '/api/v2/me', status: 503 });
    await finish();
    expect(store.getState().user.needsQuiz).toBe(false);
    expect(navigation.reset).toHaveBeenCalledWith('Client');
    expect(quiz().answers).toEqual({});
    backend.context.faults.clear();
    expect(await backend.call('GET', '/api/v2/me', undefined, body.id_token)).toMatchObject({
      body: { age: 40, workout_days: [1, 3] },
    });
  });

  const startSignedIn = async (left: Left = {}) => {
    const { idToken } = await signUp(backend.url, `${crypto.randomUUID()}@example.com`);
    start({ session: { token: idToken }, ...left });
  };

  it('about food have a meal plan prepared', async () => {
    await startSignedIn();
    await open(QuizTypes.MEALS);
    expect(quiz().questions.map(({ key }) => key)).toHaveLength(6);
    answer('allergies', ['none']);
    store.dispatch(actions.quiz.setCurrentStep(5));
    await finish();
    expect(store.getState()).toMatchObject({
      nutrition: { stage: 'preparing' },
      user: { userInfo: { wants_meal: true } },
      quiz: { answers: {} },
    });
    expect(navigation.goBackFrom).toHaveBeenCalledWith('Quiz');
  });

  it('about the training days bring a plan with these days, once the server has accepted them', async () => {
    await startSignedIn({ workoutsPlan: { futurePlan: [[]], futurePlanId: 7 } });
    await open(QuizTypes.WORKOUT_DAYS);
    store.dispatch(actions.quiz.setQuestionAnswer('weekday', [0, 6]));
    backend.context.faults.add({ path: '/api/workout-days', lost: 'request', times: 1 });
    await finish();
    expect(store.getState().workoutsPlan.futurePlanId).toBe(7);

    // This request isn't needed: the reply about the days brings the new plan.
    backend.context.faults.add({ path: '/api/plan', status: 500 });
    store.dispatch(actions.ui.addAlert({ title: 'That went wrong' }));
    await finish();
    expect(store.getState()).toMatchObject({
      ui: { alerts: [] },
      workoutsPlan: {
        futurePlanId: null,
        workouts: [{ length: 7 }, { length: 7 }],
        outdated: { current: 0 },
      },
      user: { userInfo: { workout_days: [1, 7], workouts_per_week: 2 } },
    });
    expect(store.dispatchedOf(actions.workoutsPlan.getFuturePlan)).toHaveLength(1);
    expect(navigation.popToTopAndGoBack).toHaveBeenCalled();
  });
});
