import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { SavedRunReply } from '@/api/replies';
import { StreakActions } from '@/constants/streaks';
import { ActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { CurrentRunResult, LeaveActions, WorkoutMetadata } from '@/records/run';
import { toTarvoDate } from '@/utils/dates';
import { isAchievementSupported } from '@/utils/isAchievementSupported';
import { createPostSaveActions } from './createPostSaveActions';

/**
 * Leads from a saved run back to the home screen. Before that, the plan learns of the run, and people see the pages of
 * their streak.
 */
export function* leaveSavedRun(
  { activityType, totalTime, endDate }: CurrentRunResult,
  metadata: WorkoutMetadata,
  reply: SavedRunReply,
): SagaGenerator<void> {
  const id = reply.workout_status?.id;
  let leaveActions = yield* call(createPostSaveActions, activityType);
  if (activityType === ActivityTypes.FREE_RUN) {
    const day = toTarvoDate(new Date(endDate));
    leaveActions = { postTransitionAction: actions.freeRun.afterSavedRun(totalTime, id, day) };
  } else {
    yield* put(actions.workoutsPlan.handleWorkoutMetadata(metadata, activityType, leaveActions, id));
  }
  yield* call(showStreak, reply, activityType === ActivityTypes.FIRST_RUN, leaveActions);
}

function* showStreak(
  { workout_status, streak_action, achievements }: SavedRunReply,
  isFirstRun: boolean,
  leaveActions?: LeaveActions,
) {
  if (!streak_action) {
    yield* put(actions.run.leavePostRun(leaveActions));
    return;
  }
  const { NONE, INCREASED } = StreakActions;
  const isDone = [WorkoutStatus.COMPLETED, WorkoutStatus.FREE_RUN].some(
    (one) => one === workout_status?.status,
  );
  const hasGoal = Boolean(yield* select(selectors.streaks.getStreakGoal));
  // Somebody without a goal chooses one on the pages of the streak, so these are shown even if the streak hasn't grown.
  const offersGoal = !isFirstRun && isDone && streak_action === NONE && !hasGoal;
  yield* put(
    actions.streaks.setPendingStreakAction({
      action: offersGoal ? INCREASED : Object.values(StreakActions).find((known) => known === streak_action),
      leaveActions,
      isInPostWorkoutFlow: true,
      achievements: achievements?.filter((achievement) => isAchievementSupported(achievement?.key)),
      isFirstRun,
    }),
  );
}
