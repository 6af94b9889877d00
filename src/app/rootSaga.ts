import { put, take } from 'typed-redux-saga';
import { experimentsSaga } from '@/analytics/experimentsSaga';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import { audioCoachingSaga } from '@/device/audio/audioCoachingSaga';
import { audioCuesSaga } from '@/device/audio/audioCuesSaga';
import { locationSaga } from '@/device/location/locationSaga';
import { networkSaga } from '@/device/network/networkSaga';
import { notificationsSaga } from '@/device/notifications/notificationsSaga';
import { permissionsSaga } from '@/device/permissions/permissionsSaga';
import { appleWatchSaga } from '@/device/watch/appleWatchSaga';
import { sessionSaga } from '@/features/account/sessionSaga';
import { userSaga } from '@/features/account/userSaga';
import { messagesSagas } from '@/features/coach/inbox/messagesSagas';
import { historySaga } from '@/features/history/historySaga';
import { userWeightSaga } from '@/features/history/weight/userWeightSaga';
import { knowledgeSaga } from '@/features/knowledge/knowledgeSaga';
import { nutritionSaga } from '@/features/nutrition/nutritionSaga';
import { quizSaga } from '@/features/onboarding/quiz/quizSaga';
import { firstRunSaga } from '@/features/plan/firstRunSaga';
import { workoutsPlanSaga } from '@/features/plan/workoutsPlanSaga';
import { runSagas } from '@/features/run/runSagas';
import { accountDeletionSaga } from '@/features/settings/deletion/accountDeletionSaga';
import { streaksSaga } from '@/features/streaks/streaksSaga';
import { workoutsSaga } from '@/features/workout/workoutsSaga';
import { navigationSaga } from '@/navigation/navigationSaga';
import { uiSaga } from '@/overlays/uiSaga';
import { appSaga } from './lifecycle/appSaga';
import { startWorkflows, type Workflow } from './startWorkflows';

/**
 * All workflows. Each runs as long as the app does. `appSaga` comes first, and right after it, the workflows hear that
 * the app is in front.
 */
const workflows: Workflow[] = [
  appSaga,
  reportForeground,
  networkSaga,
  appleWatchSaga,
  permissionsSaga,
  notificationsSaga,
  locationSaga,
  audioCuesSaga,
  audioCoachingSaga,
  quizSaga,
  uiSaga,
  sessionSaga,
  userSaga,
  userWeightSaga,
  accountDeletionSaga,
  historySaga,
  runSagas,
  workoutsSaga,
  workoutsPlanSaga,
  firstRunSaga,
  streaksSaga,
  nutritionSaga,
  knowledgeSaga,
  messagesSagas,
  navigationSaga,
  experimentsSaga,
];

/** What the workflows dispatch while they start is delivered once all of them are waiting for it. */
export function* rootSaga() {
  yield* take(actions.app.rehydrate);
  yield* startWorkflows(workflows);
}

/** The phone has reported this before any workflow could hear it. */
function* reportForeground() {
  yield* put(appStateActions.active());
}
