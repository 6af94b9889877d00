// @vitest-environment happy-dom
import { act } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { type BottomModalOptions, setSheetHost } from '@/overlays/BottomModal';
import type { PlanDay } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { useSkippedWorkouts } from './useSkippedWorkouts';

const { tabs } = vi.hoisted(() => ({ tabs: { isPlanInFront: true } }));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => tabs.isPlanInFront }));
vi.mock('@/components/icons', () => ({ IconWarning: 'IconWarning' }));

const sheets: BottomModalOptions[] = [];
const openWorkout = vi.fn();

beforeEach(() => {
  tabs.isPlanInFront = true;
  const sheet = { isOpen: () => true, update: () => {}, setLoading: () => {}, close: () => {} };
  setSheetHost({
    open: (options) => {
      sheets.push(options);
      return sheet;
    },
    current: () => sheet,
  });
});
afterEach(() => {
  setSheetHost(undefined);
  sheets.length = 0;
});

/** Runs on Monday, Wednesday and Friday. That on the Friday of the second week is the assessment. */
const createWeek = (week: number) =>
  [1, 2, 3, 4, 5, 6, 7].map((day): PlanDay => {
    const isRun = [1, 3, 5].includes(day);
    const isAssessment = week === 2 && day === 5;
    return {
      week,
      day,
      key: isRun ? 'easy_run' : 'core_back',
      type: isRun ? 'workout' : 'upsell',
      status: 'pending',
      activityType: isAssessment ? 'assessmentRun' : isRun ? 'planRun' : 'workoutUpsell',
      workouts: {},
    };
  });

type Left = NonNullable<Parameters<typeof startStore>[1]>;

function Plan() {
  useSkippedWorkouts(openWorkout);
  return null;
}

async function openPlan(week: number, day: number, { workoutsPlan, ...left }: Left = {}) {
  const store = startStore(function* () {}, {
    workoutsPlan: {
      workouts: [createWeek(1), createWeek(2)],
      currentDay: { week, day, dateTag: '2024-05-03' },
      ...workoutsPlan,
    },
    history: { isFresh: true },
    ...left,
  });
  const { draw } = await drawScreen(store, <Plan />);
  return { store, draw: () => draw(<Plan />) };
}

it('reminds of a week without a run once a day, and leads to today’s workout', async () => {
  const { store } = await openPlan(0, 4);
  expect(sheets.map(({ title }) => title)).toEqual(['planView:backOnTrack']);
  sheets[0]?.buttonCallback?.();
  expect(openWorkout).toHaveBeenCalledWith(store.getState().workoutsPlan.workouts?.[0]?.[4]);

  const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(async () => store.dispatch(action));
  await dispatch(actions.workoutsPlan.updateWorkout(5, 0, { title: 'Core' }));
  expect(sheets).toHaveLength(1);
});

const afterRun = (completion_date: string): Left => ({
  history: { isFresh: true, workouts: [{ id: 1, type: 'freeRun', completion_date }] },
});
const afterFirstRun = (firstRunCompletedDate: string): Left => ({ workoutsPlan: { firstRunCompletedDate } });
const queuedRun = { uuid: 'run', action: { type: actions.run.savePreparedWorkout.type } };

it.each<[string, Left, boolean, string?]>([
  ['stays away after a free run', afterRun('2024-04-28T22:30:00Z'), false],
  ['comes in the week after a free run', afterRun('2024-04-28T21:30:00Z'), true],
  ['follows the calendar in the west', afterRun('2024-04-29T06:30:00Z'), true, 'America/Los_Angeles'],
  ['waits until the history has come', { history: { isFresh: false } }, false],
  [
    'waits while the latest runs are being fetched',
    { ui: { onSync: { history: { loading: true } } } },
    false,
  ],
  ['stays away while a run waits for the server', { network: { cachedNetworkActions: [queuedRun] } }, false],
  ['stays away in the week of the first run', afterFirstRun('2024-04-29'), false],
  ['comes in the weeks after the first run', afterFirstRun('2024-04-28'), true],
])('%s', async (_what, left, comes, zone = 'Europe/Berlin') => {
  vi.stubEnv('TZ', zone);
  await openPlan(0, 4, left);
  expect(sheets).toHaveLength(comes ? 1 : 0);
  vi.unstubAllEnvs();
});

it('waits until the plan is in front, the run is over and the app has asked its questions', async () => {
  tabs.isPlanInFront = false;
  const { store, draw } = await openPlan(0, 4);
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(async () => store.dispatch(action));
  await dispatch(actions.run.prepareForARun());
  await dispatch(actions.app.setInDialogSetup(true));
  tabs.isPlanInFront = true;
  await draw();
  await dispatch(actions.run.clearRun());
  expect(sheets).toEqual([]);
  await dispatch(actions.app.setInDialogSetup(false));
  expect(sheets).toHaveLength(1);
});

it('reminds of the assessment from any tab, but not in the middle of a run', async () => {
  tabs.isPlanInFront = false;
  const { store } = await openPlan(1, 5);
  await act(async () => store.dispatch(actions.run.prepareForARun()));
  await act(async () =>
    store.dispatch(actions.workoutsPlan.setCurrentDay({ week: 1, day: 6, dateTag: '2024-05-05' })),
  );
  expect(sheets).toEqual([]);
  await act(async () => store.dispatch(actions.run.clearRun()));
  expect(sheets.map(({ title }) => title)).toEqual(['planView:readyToCheck']);
});
