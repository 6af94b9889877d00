import { Platform } from 'react-native';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { removeAuthorizationHeader } from '@/api/apiClient';
import { queryClient } from '@/api/queryClient';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { NotificationsService } from '@/device/notifications/NotificationsService';

/** Ends the session, and leaves nothing of the person on the phone. */
export function* cleanUserRelatedState(): SagaGenerator<void> {
  if (Platform.OS === 'ios') yield* put(actions.appleWatch.updateAppContext({ authenticated: false }));
  // Its heart-rate zones tell the person's age, on phones without a watch too.
  yield* put(actions.appleWatch.clear());
  removeAuthorizationHeader();
  yield* put(actions.session.resetSession());
  yield* call(forgetPerson);
}

/** Drops what is known of the person, and ends what was started for them. */
export function* forgetPerson(): SagaGenerator<void> {
  yield* put(actions.network.clearCachedActions());
  yield* put(actions.location.stopTracking());
  yield* put(actions.user.clearUserState());
  yield* put(actions.history.clear());
  yield* put(actions.run.clear());
  yield* put(actions.freeRun.clear());
  yield* put(actions.quiz.clearQuizState());
  yield* put(actions.ui.clearInfoTiles());
  yield* put(actions.nutrition.clearNutritionState());
  yield* put(actions.knowledge.clearKnowledgeState());
  yield* put(actions.messages.clear());
  yield* put(actions.workouts.clearWorkoutsState());
  yield* put(actions.workoutsPlan.clearWorkoutsPlanState());
  yield* put(actions.location.clear());
  yield* put(actions.audioCoaching.clear());
  yield* put(actions.streaks.clear());
  yield* put(actions.firstRun.clear());
  yield* put(actions.notifications.clearPendingNotifications());
  yield* put(actions.experiments.clear());
  GrowthbookClient.logout(yield* select(selectors.experiments.getAttributes));
  queryClient.clear();
  yield* call(NotificationsService.cancelAll);
}
