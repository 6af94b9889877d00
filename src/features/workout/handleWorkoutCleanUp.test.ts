import { beforeEach, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { navigate } from '@/navigation/navigationService';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { startStore } from '../../../test/startStore';
import { handleWorkoutCleanUp } from './handleWorkoutCleanUp';

const cancelAllScheduled = vi.hoisted(() => vi.fn());
vi.mock('@/device/notifications/NotificationsService', () => ({
  NotificationsService: { cancelAllScheduled },
}));
vi.mock('@/navigation/navigationService', () => ({ navigate: vi.fn() }));
const open = vi.spyOn(GlobalDialog, 'open');

beforeEach(() => vi.clearAllMocks());

const navigation = { isNavReady: true };
const workouts = { currentWorkout: { isCompleted: false } };
const addOn = { currentWorkout: { activityType: 'workoutUpsell' as const }, isForgotten: true };
const freeRun = { started: true };
const location = {
  currentTrackable: { id: 'freeRun' },
  trackableRun: { started: true, lastUpdateDate: '2026-03-02T10:00:00.000Z', splits: {} },
};
const trackedResult = { pathId: 'RUN_1', savingType: 'workout' as const };
const processedRuns = { RUN_1: { id: 'RUN_1', isProcessingElevation: true } };

it.each([
  ['a workout', { workouts }, actions.workouts.recover(), [actions.workouts.finishWorkout(true, false)], 1],
  [
    'an add-on workout, which has no summary',
    { workouts: addOn },
    actions.workouts.recover(),
    [actions.workouts.finishWorkout(true, false)],
    1,
  ],
  [
    'a free run, even over a workout',
    { workouts, freeRun, location },
    actions.freeRun.recover(),
    [actions.location.clearTrackable(true), actions.freeRun.clear()],
    1,
  ],
  [
    'a free run',
    { freeRun, location },
    actions.freeRun.recover(),
    [actions.location.clearTrackable(true), actions.freeRun.clear()],
    0,
  ],
])('offers to resume or to drop %s', (_, left, onPress, onCancel, cancelledNotices) => {
  const store = startStore(handleWorkoutCleanUp, { navigation, ...left });
  expect(open).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ onPress, onCancel }));
  expect(cancelAllScheduled).toHaveBeenCalledTimes(cancelledNotices);
  expect(store.dispatchedOf(actions.location.updateTrackableRun)).toMatchObject([
    { payload: { started: false, offsetLastLocation: true } },
  ]);
});

it('opens the summary of an unsaved run as soon as there are screens, and offers nothing else', () => {
  const store = startStore(handleWorkoutCleanUp, {
    workouts,
    run: { currentRunResults: trackedResult, processedRuns },
  });
  expect(navigate).not.toHaveBeenCalled();
  store.dispatch(actions.navigation.setNavigationReady());
  expect(navigate).toHaveBeenCalledExactlyOnceWith('Training', { screen: 'RunSummary' });
  expect(store.getState().run.processedRuns.RUN_1).toMatchObject({ isProcessingElevation: false });
  // Links are held back meanwhile: they would open another screen, and nothing would lead back to the summary.
  expect(store.getState().run.suspendInterruptions).toBe(true);
  expect(open).not.toHaveBeenCalled();
});

it('offers no workout where there is none', () => {
  startStore(handleWorkoutCleanUp, { run: { currentRunResults: { pathId: 'RUN_1' } } });
  expect(open).not.toHaveBeenCalled();
});

it('drops a run that was being typed in', () => {
  const store = startStore(handleWorkoutCleanUp, { run: { currentRunResults: { savingType: 'manual' } } });
  expect(store.getState().run.currentRunResults).toBeUndefined();
  expect(open).not.toHaveBeenCalled();
});

it('shows streak pages that are still due, without the run they came from', () => {
  const pendingStreakAction = { action: 'increased' as const, achievements: [], isInPostWorkoutFlow: true };
  const store = startStore(handleWorkoutCleanUp, { streaks: { pendingStreakAction } });
  expect(store.dispatchedOf(actions.streaks.setPendingStreakAction)).toEqual([
    expect.objectContaining({ payload: { action: 'increased', achievements: [] } }),
  ]);
  expect(startStore(handleWorkoutCleanUp).dispatched).toEqual([]);
});
