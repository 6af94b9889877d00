import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { fireWorkoutsUpdateAfter } from '@/device/notifications/fireWorkoutsUpdateAfter';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { WORKOUT_UPDATE_ID } from '@/device/notifications/notificationChannels';
import type { WorkoutBackgroundState } from '@/records/workout';
import { buildWorkoutNotification } from './buildWorkoutNotification';
import { planTimeAway } from './timeAway';

/**
 * Stores where a running workout stands when nobody looks at it any more, and plans a notification for each exercise
 * that will end by itself. `since` is the moment at which the workout clock turned to the second that it shows.
 */
export function* takeSnapshot(since = new Date()): SagaGenerator<void> {
  const { started, paused } = yield* select(selectors.workouts.getWorkoutStatus);
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  const hasEnded = yield* select(selectors.workouts.isWorkoutEnded);
  if (!workout || !started || paused || hasEnded) return;

  const { workout: sections } = workout;
  const stage = yield* select(selectors.workouts.getCurrentWorkoutStage);
  const currentTime = yield* select(selectors.workouts.getCurrentWorkoutTime);
  const endTime = yield* select(selectors.workouts.getCurrentExerciseEndTime);
  const breakpoints = planTimeAway(sections, stage, currentTime, endTime);
  const notices = breakpoints.map(({ section, index, to }, position) => ({
    id: `${WORKOUT_UPDATE_ID}${position}`,
    seconds: to - currentTime,
    texts: buildWorkoutNotification(sections, section, index),
  }));
  const ids = notices.map(({ id }) => id);

  const { shown, waiting } = sortNotices(yield* select(selectors.workouts.getBackgroundState));
  replaceNotices(waiting, notices);
  yield* put(
    actions.workouts.setBackgroundState({
      currentTime,
      stamp: since.toISOString(),
      breakpoints,
      notifications: [...shown.filter((id) => !ids.includes(id)), ...ids],
    }),
  );
}

/**
 * The last notifications in the list are those of the exercises still to come, one for each. All before them have been
 * shown.
 */
function sortNotices({ notifications, breakpoints }: Partial<WorkoutBackgroundState> = {}) {
  const shown = notifications?.slice(0, notifications.length - (breakpoints?.length ?? 0)) ?? [];
  return { shown, waiting: notifications?.slice(shown.length) ?? [] };
}

interface PlannedNotice {
  id: string;
  seconds: number;
  texts: { title: string; body: string };
}

/** The old notifications are cancelled first, because the new ones have the same ids. */
async function replaceNotices(waiting: string[], notices: PlannedNotice[]) {
  if (waiting.length > 0) await NotificationsService.cancelNotifications(waiting);
  for (const { texts, seconds, id } of notices) fireWorkoutsUpdateAfter(texts, seconds, id);
}
