import type { NavigationAction } from '@react-navigation/native';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { cancelAllRequests } from '@/api/apiClient';
import { FirebaseApi } from '@/api/firebaseApi';
import { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { navigationRef } from '@/navigation/navigationRef';
import { fire } from '@/overlays/callbackOrActions';
import { type DialogOptions, GlobalDialog } from '@/overlays/GlobalDialog';
import { signUp, usualAnswers } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneSafe } from '../../../test/phone/secureStorage';
import { phoneStorage } from '../../../test/phone/storage';
import { type PlanApp, startPlanApp } from '../../../test/startPlanApp';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

/** The screen in front, as far as the workflows move it. */
let screen: string;
/** The question whose answers the phone holds. */
let question: DialogOptions | undefined;
let app: PlanApp;

beforeEach(async () => {
  phoneStorage.reset();
  phoneSafe.clear();
  vi.spyOn(GlobalDialog, 'open').mockImplementation((options) => {
    question = options;
    return { close: () => {} };
  });
  vi.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  vi.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  vi.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => ({ name: screen, key: screen }));
  vi.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    screen = findTarget(action as NavigationAction);
  });
  await open();
});
afterEach(async () => {
  await quit();
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

function findTarget({ type, payload }: NavigationAction): string {
  if (type === 'GO_BACK') return 'Landing';
  const { routes = [payload] } = payload as { routes?: unknown[] };
  const { name, params } = routes.at(-1) as { name: string; params?: { screen?: string } };
  return params?.screen ?? name;
}

/** A start of the app, with what storage holds by then. */
async function open() {
  screen = 'Landing';
  question = undefined;
  app = await startPlanApp(backend);
  app.dispatch(actions.navigation.setNavigationReady());
  await app.isIdle();
}

/** Ends whatever the app is doing: it would go on beside the next start. */
async function quit() {
  cancelAllRequests();
  app.dispatch(actions.session.resetSession());
  await app.isIdle();
  await app.whenStored();
}

/** The app is closed, and opened again with what was stored in that moment. */
async function restart() {
  await app.whenStored();
  const rows = phoneStorage.rows.slice();
  const secrets = Array.from(phoneSafe);
  await quit();
  phoneStorage.reset(rows);
  for (const [key, text] of secrets) phoneSafe.set(key, text);
  await open();
}

type Person = ReturnType<typeof create>;
const create = (host: string, weight: number, name: string = crypto.randomUUID()) => ({
  email: `${name}@${host}.org`,
  answers: { ...usualAnswers, weekday: [0, 2], allergies: ['nuts'], weight },
});

async function typeAddress(email: string) {
  question = undefined;
  app.dispatch(actions.session.initAuth(email));
  await app.isIdle();
}

async function answerQuestion(areTheirs: boolean) {
  fire(areTheirs ? question?.onPress : question?.onCancel);
  await new Promise((resolve) => setTimeout(resolve));
  await app.isIdle();
}

async function answer({ answers }: Person) {
  app.dispatch(actions.quiz.setAnswers(answers));
  app.dispatch(actions.quiz.setCurrentStep(app.getState().quiz.questions.length - 1));
  app.dispatch(actions.quiz.goToNext());
  await app.isIdle();
  screen = app.select(selectors.user.getSurveySummary) ? 'Summary' : 'Quiz';
}

async function startNow() {
  const { email } = app.select(selectors.user.getLead);
  app.dispatch(actions.session.initAuth(String(email), true, undefined, true));
  await app.isIdle();
}

async function typeCode({ email }: Person) {
  const { body } = await backend.call<{ code: string }>('GET', `/dev/codes/${email}`);
  app.dispatch(actions.session.loginUser(body.code, email));
}

/** Goes back to the address by the buttons of the screens, wherever the person is. */
async function goBackToAddress() {
  if (screen === 'Summary') await startNow();
  while (screen === 'Quiz') app.dispatch(actions.quiz.goToPrevious());
  if (screen === 'OTP') {
    app.dispatch(actions.quiz.setCourse('left'));
    screen = 'Landing';
  }
  expect(screen).toBe('Landing');
}

async function finish(person: Person) {
  if (screen === 'Quiz') await answer(person);
  if (screen === 'Summary') await startNow();
  expect(screen).toBe('OTP');
  await typeCode(person);
  await app.until(() => expect(app.getState().session.token).toBeTruthy());
  await app.until(() => expect(app.select(selectors.quiz.getEmail)).toBeUndefined());
  await app.isIdle();
  const { email, answers } = person;
  expect(app.select(selectors.user.getUserData)).toMatchObject({ email, weight: answers.weight });
  await app.whenStored();
}

const tracesOf = ({ email, answers }: Person) => [email, String(answers.weight)];
/** What the screens before the sign-in can show. */
const shown = () => {
  const { quiz, user, nutrition } = app.getState();
  return JSON.stringify([quiz, user.lead, nutrition.allergies]);
};

async function orderCode(person: Person) {
  await answer(person);
  await startNow();
}

async function closeWhileSigningIn(person: Person) {
  await orderCode(person);
  const lastReply = vi.spyOn(FirebaseApi.db, 'readFirstRun').mockReturnValueOnce(new Promise(() => {}));
  await typeCode(person);
  await app.until(() => expect(lastReply).toHaveBeenCalled());
  lastReply.mockRestore();
  await restart();
}

/** Where somebody can stop, from the first question on. */
const moments: [string, (person: Person) => Promise<void>][] = [
  [
    'half-way through the questions',
    async ({ answers }) => {
      app.dispatch(actions.quiz.setAnswers(answers));
      app.dispatch(actions.quiz.setCurrentStep(12));
    },
  ],
  [
    'when the server has the answers, but its reply got lost',
    (person) => {
      backend.context.faults.add({ path: '/api/funnels/*', method: 'POST', lost: 'reply', times: 1 });
      return answer(person);
    },
  ],
  [
    'when the summary doesn’t come',
    (person) => {
      backend.context.faults.add({ path: '/api/leads/*', method: 'GET', status: 503, times: 1 });
      return answer(person);
    },
  ],
  ['on the summary', answer],
  ['when a code was sent', orderCode],
  [
    'when the server has accepted the code, but its reply got lost',
    async (person) => {
      await orderCode(person);
      backend.context.faults.add({ path: '/api/auth', lost: 'reply', times: 1 });
      await typeCode(person);
      await app.isIdle();
    },
  ],
  ['while the code signs them in', closeWhileSigningIn],
];

describe.each(moments)('somebody new who stops %s', (_, stop) => {
  it.each([
    ['', false],
    [', even if the app is closed each time', true],
  ])('and another new person see nothing of each other%s', async (_way, isClosed) => {
    const ann = create('ann', 91.37, `sam.${crypto.randomUUID()}`);
    const bob = create('bob', 63.42, ann.email.split('@')[0]);
    const turns = [
      [ann, bob],
      [bob, ann],
    ] as const;
    for (const [person, other] of [...turns, ...turns]) {
      await typeAddress(person.email);
      await answerQuestion(false);
      if (screen === 'Quiz') {
        for (const trace of tracesOf(other)) expect(shown()).not.toContain(trace);
        await stop(person);
      }
      if (isClosed) await restart();
      expect(app.select(selectors.user.getLead).email).not.toBe(other.email);
      if (screen !== 'Landing' && screen !== 'OTP')
        for (const trace of tracesOf(other)) expect(shown()).not.toContain(trace);
      await goBackToAddress();
    }
    for (const [person, other] of turns) {
      await typeAddress(person.email);
      await answerQuestion(false);
      await finish(person);
      const stored = JSON.stringify([phoneStorage.rows, Array.from(phoneSafe)]);
      for (const trace of tracesOf(other)) expect(stored).not.toContain(trace);
      app.dispatch(actions.session.logOut());
      await app.isIdle();
      screen = 'Landing';
    }
  });

  it('keeps their answers and their page when they correct their address', async () => {
    const ann = create('ann', 91.37);
    const mistyped = { ...ann, email: `x${ann.email}` };
    await typeAddress(mistyped.email);
    await stop(mistyped);
    await goBackToAddress();
    const { currentStep } = app.getState().quiz;
    await typeAddress(ann.email);
    await answerQuestion(true);
    // They may have ticked something there without pressing "Next".
    expect(app.getState().quiz).toMatchObject({ answers: { weight: ann.answers.weight }, currentStep });
    await finish(ann);
  });
});

it('a question about the answers that is never answered changes nothing, and comes again', async () => {
  const ann = create('ann', 91.37);
  await typeAddress(ann.email);
  await answer(ann);
  for (const leave of [goBackToAddress, restart]) {
    await leave();
    await typeAddress('bob@example.org');
    expect([screen, question?.content?.bodyKey]).toEqual(['Landing', 'landing:areAnswersYours']);
    expect(app.getState().quiz).toMatchObject({ email: ann.email, answers: { weight: 91.37 } });
  }
});

it('an app that is closed while it signs somebody in leads back to the code, which is still good', async () => {
  const ann = create('ann', 91.37);
  await typeAddress(ann.email);
  await closeWhileSigningIn(ann);
  expect(screen).toBe('OTP');
  await finish(ann);
});

it('a client who enters their address while somebody’s summary is open doesn’t find it after a restart', async () => {
  const ann = create('ann', 91.37);
  const bob = create('bob', 63.42);
  await signUp(backend.url, bob.email);
  await typeAddress(ann.email);
  await answer(ann);
  screen = 'Landing';
  await typeAddress(bob.email);
  expect(screen).toBe('OTP');
  await restart();
  expect([screen, app.select(selectors.user.getLead).email]).toEqual(['Landing', bob.email]);
});

it('a runner who was signed out keeps the unsaved run, however often they mistype their address', async () => {
  const ria = create('ria', 70.1);
  await typeAddress(ria.email);
  await finish(ria);
  app.dispatch(
    actions.run.setCurrentRunResults({ totalTime: 3600, savingType: WorkoutSavingTypes.WORKOUT } as never),
  );
  app.dispatch(actions.session.expire());
  screen = 'Landing';
  const notice = 'You’ve been signed out. Sign in again to save your run.';
  expect(app.getAlerts()).toEqual([notice]);
  for (const mistyped of ['rai', 'ira']) {
    await typeAddress(ria.email.replace('ria', mistyped));
    // They have only opened the questionnaire.
    expect(question).toBeUndefined();
    expect(app.getAlerts()).toEqual([]);
    await goBackToAddress();
  }
  await restart();
  await typeAddress(ria.email);
  await finish(ria);
  expect(app.getState().run.currentRunResults?.totalTime).toBe(3600);
});
