import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { removeAuthorizationHeader } from '@/api/apiClient';
import { FirebaseApi } from '@/api/firebaseApi';
import { queryClient } from '@/api/queryClient';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { sharedPictures } from '@/platform/sharedPictures';
import { webPageMemory } from '@/platform/webPageMemory';
import { isSameAddress } from '@/utils/isSameAddress';

/** Ends the session, and leaves nothing of the person on the phone. */
export function* cleanUserRelatedState(): SagaGenerator<void> {
  removeAuthorizationHeader();
  yield* put(actions.session.resetSession());
  yield* call(forgetPerson);
}

type Person = Partial<Record<'code' | 'email', string | null>>;

/**
 * Call it as soon as it is known who is signed in, and before anything of theirs is stored: it removes what is left of
 * anybody else. Something can be left if the server has ended a session, if the app was killed during a sign-out, or if
 * the phone has lost the stored token.
 */
export function* forgetOthers(person: Person = {}): SagaGenerator<void> {
  const held = yield* select(selectors.user.getUserData);
  if ((held.code || held.email) && !isSamePerson(held, person)) yield* call(forgetPerson);
  const answering = yield* select(selectors.quiz.getEmail);
  if (answering && !isSameAddress(answering, person.email)) yield* call(forgetLead, answering, person);
  if (person.code) yield* put(actions.network.keepWorkOf(person.code));
}

/** Compares the codes, because an address can change. As long as one of the codes isn't known, the address decides. */
function isSamePerson(one: Person, other: Person) {
  if (one.code && other.code) return one.code === other.code;
  return isSameAddress(one.email, other.email);
}

/**
 * Somebody has answered the questionnaire here, and now another person comes: removes the answers. What belongs to a
 * client, like an unsaved run, stays.
 */
export function* forgetLead(answering: string, { email }: Person): SagaGenerator<void> {
  yield* put(actions.quiz.clearQuizState());
  const { allergies } = yield* select(({ nutrition }) => nutrition);
  if (isSameAddress(allergies?.email, answering)) yield* put(actions.nutrition.rememberAllergies(undefined));
  yield* put(actions.user.clearLead());
  yield* call(reportNobody);
  yield* put(actions.user.updateLead({ email }));
  yield* put(actions.session.forgetPerson());
}

/**
 * The person who has answered here under a mistyped address corrects it. Comes before their account is changed: if that
 * reply gets lost, the server may know the new address already, and nobody is asked whose answers these are.
 */
export function* readdressLead(answering: string, { email }: Person): SagaGenerator<void> {
  yield* put(actions.quiz.setEmail(email));
  const { allergies } = yield* select(({ nutrition }) => nutrition);
  if (allergies && isSameAddress(allergies.email, answering)) {
    yield* put(actions.nutrition.rememberAllergies({ ...allergies, email }));
  }
}

/** What is reported from now on counts as nobody's. */
export function* reportNobody(): SagaGenerator<void> {
  Analytics.maybeLogOutUser();
  yield* put(actions.experiments.clear());
  GrowthbookClient.logout(yield* select(selectors.experiments.getAttributes));
}

/** For each slice, the action that removes what it holds of a person, or why it may stay. */
const clearing: Record<keyof RootState, (() => UnknownAction) | `stays: ${string}`> = {
  network: actions.network.clearCachedActions,
  ui: actions.ui.clearAlerts,
  user: actions.user.clearUserState,
  history: actions.history.clear,
  run: actions.run.clear,
  freeRun: actions.freeRun.clear,
  quiz: actions.quiz.clearQuizState,
  nutrition: actions.nutrition.clearNutritionState,
  knowledge: actions.knowledge.clearKnowledgeState,
  messages: actions.messages.clear,
  workouts: actions.workouts.clearWorkoutsState,
  workoutsPlan: actions.workoutsPlan.clearWorkoutsPlanState,
  location: actions.location.clear,
  audioCoaching: actions.audioCoaching.clear,
  streaks: actions.streaks.clear,
  firstRun: actions.firstRun.clear,
  notifications: actions.notifications.clearPendingNotifications,
  experiments: 'stays: `reportNobody` has cleared it',
  appleWatch: actions.appleWatch.clear,
  session: 'stays: it may be the next person’s already',
  app: 'stays: it is about this app',
  permissions: 'stays: the phone gives them to the app, whoever uses it',
  navigation: 'stays: it only tells whether screens can be opened',
  audioCues: 'stays: it is about the cues that the phone has downloaded',
};

/** Drops all that is known of the person, here and wherever it was handed on, and ends what was started for them. */
function* forgetPerson(): SagaGenerator<void> {
  const code = yield* select(selectors.user.getCode);
  const isDeleted = yield* select(selectors.user.getAccountDeleted);
  yield* call(reportNobody);
  if (code) yield* put(actions.network.setLastPerson(isDeleted ? undefined : code));
  yield* put(actions.location.stopTracking());
  yield* put(actions.ui.clearInfoTiles());
  for (const clear of Object.values(clearing)) if (typeof clear === 'function') yield* put(clear());
  queryClient.clear();
  // Sends the watch its context, which has just been emptied.
  yield* put(actions.appleWatch.updateAppContext());
  yield* put(actions.session.forgetPerson());
  yield* call(endingFailures(forgetOutsideStore));
}

function* forgetOutsideStore(): SagaGenerator<void> {
  webPageMemory.clear();
  yield* call(sharedPictures.clear);
  yield* call(NotificationsService.cancelAll);
  yield* call(FirebaseApi.signOut);
}
