// @vitest-environment happy-dom
import { act } from 'react';
import { describe, expect, it, vi } from 'vitest';
import type { TarvoLanguages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { createFirstRun } from '@/features/plan/createFirstRun';
import { navigate } from '@/navigation/navigationService';
import type { PlanDay } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { useWorkoutStart } from './useWorkoutStart';

vi.mock('@/navigation/navigationService', () => ({ navigate: vi.fn() }));

const run: PlanDay = {
  id: 7,
  key: 'long_run',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  needsLocation: true,
  workouts: {},
};
const addOn: PlanDay = { ...run, id: 8, type: 'upsell', activityType: 'workoutUpsell', needsLocation: false };
const firstRun = createFirstRun('female');

let preview: ReturnType<typeof useWorkoutStart>;
function Preview({ day }: { day: PlanDay }) {
  preview = useWorkoutStart(day, 'todayCard');
  return null;
}

async function open(day: PlanDay, settings: { useTreadmill?: boolean; locale?: TarvoLanguages } = {}) {
  const store = startStore(function* () {}, { user: { settings } });
  store.dispatch(actions.workoutsPlan.setWorkouts([[null, run, addOn]], 1, 3));
  store.dispatch(actions.firstRun.setFirstRun(firstRun));
  await drawScreen(store, <Preview day={day} />);
  const start = async () => {
    const before = store.dispatched.length;
    await act(async () => preview.start());
    return store.dispatched.slice(before);
  };
  return { ...store, start };
}

const { openWorkout } = actions.workouts;
const asked = (next: ReturnType<typeof openWorkout>) =>
  actions.permissions.checkAndRequest(['location', 'location_always', 'motion'], next);

it.each([
  ['a run asks for the permissions to measure it', run, {}, asked(openWorkout(run, 'todayCard', true, true))],
  ['a treadmill run needs none', run, { useTreadmill: true }, openWorkout(run, 'todayCard', true, true)],
  ['an add-on workout needs none', addOn, {}, openWorkout(addOn, 'todayCard', true, true)],
  [
    'a first run with a voice guide has no warm-up and no cool-down',
    firstRun,
    { locale: 'en' as const },
    asked(openWorkout(firstRun, 'todayCard', false, false)),
  ],
  [
    'a first run without a voice guide has both',
    firstRun,
    { locale: 'fr' as const },
    asked(openWorkout(firstRun, 'todayCard', true, true)),
  ],
])('%s', async (_what, day, settings, expected) => {
  const { start } = await open(day, settings);
  expect(await start()).toEqual([expected]);
});

describe('the workout', () => {
  it('starts as the plan holds it by then, without what was switched off', async () => {
    const { start, dispatch } = await open(addOn);
    await act(async () => {
      preview.setWantsWarmup(false);
      dispatch(actions.workoutsPlan.updateWorkout(2, 0, { title: 'Stretching' }));
    });
    expect(await start()).toEqual([openWorkout({ ...addOn, title: 'Stretching' }, 'todayCard', false, true)]);
  });

  it.each([
    ['the plan has been replaced', actions.workoutsPlan.setWorkouts([[{ ...run, id: 9 }]], 2, 4), run],
    ['a new plan is being prepared', actions.workoutsPlan.setPreparingPlan(true), run],
    ['the first run is done', actions.firstRun.setFirstRun(undefined), firstRun],
  ])('doesn’t start when %s: the plan opens instead', async (_when, change, day) => {
    const { start, dispatch } = await open(day);
    await act(async () => void dispatch(change));
    expect(await start()).toEqual([]);
    expect(navigate).toHaveBeenLastCalledWith('Home', { screen: 'PlanTab' });
  });
});
