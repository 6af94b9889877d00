// @vitest-environment happy-dom
import type { ComponentType } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { navigate } from '@/navigation/navigationService';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { WorkoutHistoryView } from './WorkoutHistoryView';
import { HistoryWorkoutView } from './workout/HistoryWorkoutView';

const { server } = vi.hoisted(() => ({ server: { detail: {} } }));

vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('@/components/images', () => ({ Picture: () => null, NoRunsIcon: '' }));
vi.mock('@/features/run/summary/RunSummaryMap', () => ({ RunSummaryMap: () => null }));
vi.mock('@/features/run/summary/RunSummaryMetrics', () => ({ RunSummaryMetrics: () => null }));
vi.mock('./HistoryWorkoutCard', () => ({ HistoryWorkoutCard: () => null }));
vi.mock('./workout/CapturableWorkoutHistory', () => ({ CapturableWorkoutHistory: () => null }));
vi.mock('./workout/HistoryExerciseList', () => ({ HistoryExerciseList: () => null }));
vi.mock('@/features/history/workout/useHistoryWorkout', () => ({
  useHistoryWorkout: () => [server.detail, false],
}));
vi.mock('@/navigation/navigationService', () => ({ createLink: () => () => {}, navigate: vi.fn() }));
vi.mock('@/navigation/useParams', () => ({
  useParams: () => ({ workout: { id: 1, type: 'trainingPlan', completion_date: '2026-03-04T07:10:00Z' } }),
}));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
vi.mock('react-native-reanimated', () => ({ useSharedValue: () => ({ value: 0 }) }));
beforeEach(() => void vi.clearAllMocks());

async function open(Screen: ComponentType, left: Parameters<typeof startStore>[1] = {}) {
  const store = startStore(function* () {}, left);
  return { ...store, ...(await drawScreen(store, <Screen />)) };
}

it.each<[string, Partial<RootState['run']>, string]>([
  ['to the form for a run', {}, 'TreadmillDataInput'],
  [
    'to the form, even if it was left before',
    { currentRunResults: { savingType: 'manual', effort: 5 } },
    'TreadmillDataInput',
  ],
  [
    'to the summary of a run that isn’t saved yet',
    { currentRunResults: { savingType: 'workout' } },
    'RunSummary',
  ],
])('“+” leads %s', async (_, run, screen) => {
  const { find } = await open(WorkoutHistoryView, { run });
  find('Add data')?.click();
  expect(navigate).toHaveBeenCalledExactlyOnceWith('Training', expect.objectContaining({ screen }));
});

it.each([
  ['that was stored before a restart is fetched again', false, 1],
  ['that is up to date isn’t fetched again', true, 0],
])('a list %s', async (_, isFresh, times) => {
  const { dispatchedOf } = await open(WorkoutHistoryView, { history: { isFresh } });
  expect(dispatchedOf(actions.history.refreshHistoryRuns)).toHaveLength(times);
});

it.each([
  ['has never run', [], 'You haven’t done any workouts'],
  ['has a run that still waits to be sent', [actions.run.savePreparedWorkout.type], 'kept on this phone'],
])('an empty history has the right text for somebody who %s', async (_, queued, text) => {
  const cachedNetworkActions = queued.map((type) => ({ action: { type } }));
  const { page } = await open(WorkoutHistoryView, {
    history: { isFresh: true },
    network: { cachedNetworkActions },
  });
  expect(page.textContent).toContain(text);
});

const run = { id: 7, distance: 3000, total_time: 1200, pace: '2.5', mode: 'treadmill' };

it.each([
  ['belong to one run on a treadmill', true, [run]],
  ['belong to several runs', false, [run, run]],
  ['were measured outside', false, [{ ...run, mode: 'outdoor' }]],
])('figures that %s can be corrected: %s', async (_, canEdit, runs) => {
  server.detail = { workout_status_id: 5, time_spent: 1260, calories: 180, runs };
  const { find } = await open(HistoryWorkoutView);
  find('Edit data')?.click();
  const historyData = { workoutId: 5, runId: 7, distance: 3000, totalTime: 1260, pace: 2.5, calories: 180 };
  if (!canEdit) expect(navigate).not.toHaveBeenCalled();
  else
    expect(navigate).toHaveBeenCalledExactlyOnceWith('Training', {
      screen: 'TreadmillDataInput',
      params: { savingType: 'workout', historyData: expect.objectContaining(historyData) },
    });
});
