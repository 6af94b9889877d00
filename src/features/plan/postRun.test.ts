import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { signUp } from '../../../server/testing/signUp';
import { startBackend } from '../../../server/testing/startBackend';
import { phoneStorage } from '../../../test/phone/storage';
import { phoneReviews } from '../../../test/phone/storeReview';
import { startPlanApp } from '../../../test/startPlanApp';

vi.mock('@/navigation/navigationService', async (load) => ({
  ...(await load<typeof import('@/navigation/navigationService')>()),
  navigate: vi.fn(),
}));

const { afterAssessmentRun, handleWorkoutMetadata } = actions.workoutsPlan;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());
beforeEach(() => {
  phoneStorage.reset();
  vi.mocked(navigate).mockClear();
});
afterEach(() => {
  vi.restoreAllMocks();
  backend.context.faults.clear();
});

/** Somebody who has just saved an assessment run of that effort, and is on the way home. */
async function finishAssessment(effort: number, level = 5) {
  const email = `${crypto.randomUUID()}@example.org`;
  await signUp(backend.url, email);
  const app = await startPlanApp(backend);
  await app.signIn(email);
  app.dispatch(actions.user.devDoFirstRun());
  await app.until(() => expect(app.select(selectors.workoutsPlan.hasWorkouts)).toBe(true));
  const isAtLevel = new Promise((resolve) => {
    app.dispatch(actions.workoutsPlan.changeLevel(level, 'manual', resolve));
  });
  expect(await isAtLevel).toBe(true);
  // The result of an assessment of weeks ago, which was never shown.
  app.dispatch(actions.workoutsPlan.setPostAssessmentRunAction({ action: 'levelled_down', newScore: 0 }));
  app.dispatch(handleWorkoutMetadata({ effort }, 'assessmentRun'));
  return app;
}

it.each([
  ['levelled up', 4, 5, 'workoutsView:youLeveledUp', '7'],
  ['stayed at their level', 8, 5, 'workoutsView:gettingThere', '6'],
  ['been sent back a level', 10, 5, 'workoutsView:takeItSlow', '5'],
  ['reached the last level', 1, 13, 'workoutsView:congrats', '14'],
])('says that the runner has %s, once the server knows', async (_, effort, level, title, newLevel) => {
  backend.context.faults.add({ path: '/api/score', delay: 100 });
  const app = await finishAssessment(effort, level);
  app.dispatch(afterAssessmentRun(false));
  expect(app.getSheet()).toBeUndefined();
  await app.until(() => expect(app.getSheet()).toBeDefined());
  expect(app.getSheet()?.options).toMatchObject({ title, bodyArguments: { level: newLevel, weeks: '2' } });
  expect(app.select(selectors.workoutsPlan.getPostAssessmentRunAction)).toBeUndefined();
});

it('leads from the result to the new weeks, and asks once whether the app is liked', async () => {
  const ask = vi.spyOn(GlobalDialog, 'open');
  const app = await finishAssessment(4);
  app.dispatch(afterAssessmentRun(true));
  await app.until(() => expect(app.select(selectors.workoutsPlan.getFuturePlan)).toHaveLength(2));
  app.pressPrimary();
  expect(navigate).toHaveBeenCalledWith('Home', { screen: 'PlanTab' });
  expect(app.select(selectors.workoutsPlan.getSelectedWeek)).toBe(2);
  expect(app.getState().workoutsPlan.futurePlan?.[0]?.[0]).toMatchObject({ week: 3 });

  const { content, onPress } = ask.mock.lastCall?.[0] ?? {};
  expect(content).toMatchObject({ titleKey: 'nps:doYouLikeTarvo' });
  if (typeof onPress === 'function') onPress();
  expect(phoneReviews.asked).toBe(1);
  app.dispatch(actions.run.askUserReview('third_run'));
  expect(ask).toHaveBeenCalledTimes(1);
});

it('sends the assessment as soon as there is internet, and then tells its result', async () => {
  backend.context.faults.add({ path: '/api/score', lost: 'request' });
  const app = await finishAssessment(4);
  app.dispatch(afterAssessmentRun(false));
  await app.until(() => expect(app.getState().network.cachedNetworkActions).toHaveLength(1));
  expect(app.getSheet()).toBeUndefined();
  await app.whenStored();

  backend.context.faults.clear();
  const later = await startPlanApp(backend);
  await later.until(() => expect(later.getState().network.cachedNetworkActions).toEqual([]));
  const { data: next } = await later.ask<{ data: { level: number } }>('GET', '/api/future-plan');
  expect(next.level).toBe(6);
  await later.openHome();
  await later.until(() => expect(later.getSheet()?.options.title).toBe('workoutsView:youLeveledUp'));
});

it('doesn’t tell the result during the next run', async () => {
  backend.context.faults.add({ path: '/api/score', delay: 50 });
  const app = await finishAssessment(4);
  app.dispatch(afterAssessmentRun(false));
  app.dispatch(actions.run.prepareForARun());
  await app.until(() => expect(app.getState().workoutsPlan.postAssessmentRunAction).toBeDefined());
  expect(app.getSheet()).toBeUndefined();
});
