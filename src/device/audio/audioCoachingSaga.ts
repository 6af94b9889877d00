import { put, type SagaGenerator, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import type { AudioCoachingRule } from '@/records/audio';
import type { Trackable, TrackableRun } from '@/records/run';
import { audioCoachingTypeToUrl } from './audioCues';
import { calcAudioCoachingCondition } from './calcAudioCoachingCondition';
import { createAudioCoachingDistanceRules } from './createAudioCoachingDistanceRules';
import { ExerciseTimeTracker } from './ExerciseTimeTracker';
import { audioGuideDefault, audioGuideHalfway } from './exerciseGuides';
import { subAudioCue } from './subAudioCue';
import { TarvoAudio } from './TarvoAudio';

const { coachTrackable, enableRule, onHandleRules, onTick, setRules, triggerAudioCue } =
  actions.audioCoaching;

/** Seconds. A shorter exercise, or one of this length, would be over before the coach has announced its middle. */
const shortExercise = 5;
const longExercise = 1200;

/** What the coach says during an exercise: at certain times, at certain distances, and about the pace. */
export function* audioCoachingSaga() {
  yield* takeLatest(onTick, endingFailures(handleTick));
  yield* takeLatest(onHandleRules, endingFailures(handleRules));
  // `takeEvery`, because one step can pass two marks of the way, and both are announced.
  yield* takeEvery(triggerAudioCue, endingFailures(handleTriggerAudioCue));
  yield* takeLatest(coachTrackable, endingFailures(handleCoachTrackable));
}

function* handleTick(): SagaGenerator<void> {
  if (yield* select(selectors.audioCoaching.isEnabled)) yield* put(onHandleRules());
}

function* handleRules(): SagaGenerator<void> {
  const run = yield* select(selectors.location.getTrackableRun);
  if (!run) return;
  const rules = yield* select(selectors.audioCoaching.getRules);
  const tick = yield* select(selectors.audioCoaching.getTick);
  const { distance } = yield* select(selectors.location.getCurrentTrackablesMetrics);
  for (const rule of rules) {
    if (!isDue(rule, run, distance, tick)) continue;
    yield* put(triggerAudioCue(rule.type));
    for (const change of rule.onTriggered ?? []) yield* put(enableRule(change));
  }
}

function isDue(rule: AudioCoachingRule, run: TrackableRun, distance: number, tick: number) {
  const { enabled, reps = 1, sleepUntil = 0, watching, operator, operand } = rule;
  if (!enabled || reps <= 0 || sleepUntil > tick) return false;
  const value = watching === 'distance' ? distance : run.activePace.paceMS;
  return calcAudioCoachingCondition(value, operator, operand);
}

function* handleTriggerAudioCue({ payload: type }: ReturnType<typeof triggerAudioCue>): SagaGenerator<void> {
  const voice = yield* select(selectors.audioCues.getVoice);
  const locale = yield* select(selectors.user.getLocale);
  TarvoAudio.queueUrl(subAudioCue(audioCoachingTypeToUrl[type], voice, locale));
  if (type === 'mid_point') yield* put(actions.workouts.prepareNextExercise());
}

/** An exercise begins, or goes on after a pause. */
function* handleCoachTrackable(): SagaGenerator<void> {
  const trackable = yield* select(selectors.location.getCurrentTrackable);
  if (!trackable) return;
  const { coachable, durationLimit, distanceLimit } = trackable;
  if (!coachable) {
    ExerciseTimeTracker.clearTimers(true);
    return;
  }
  yield* put(actions.location.updateTrackable({ coachingStarted: true }));
  if (durationLimit !== undefined) {
    yield* guide(trackable, durationLimit);
    return;
  }
  const { distance } = yield* select(selectors.location.getCurrentTrackablesMetrics);
  yield* put(setRules(createAudioCoachingDistanceRules(distanceLimit, distance)));
}

/** If the phone has slept or the app was restarted in mid-exercise, the guide also begins in the middle. */
function* guide({ coachable, coachingStarted }: Trackable, secondsLeft: number): SagaGenerator<void> {
  const exercise = yield* select(selectors.workouts.getCurrentExercise);
  const duration = exercise?.duration ?? secondsLeft;
  const isGuided = coachingStarted && ExerciseTimeTracker.hasGuide();
  if (!isGuided && duration > shortExercise) {
    const usual = duration >= longExercise ? audioGuideDefault : audioGuideHalfway;
    ExerciseTimeTracker.trackExercise(
      yield* select(selectors.user.getLocale),
      yield* select(selectors.audioCues.getVoice),
      typeof coachable === 'object' ? coachable : usual,
      duration,
    );
  }
  if (isGuided || secondsLeft < duration) ExerciseTimeTracker.resume(secondsLeft);
  if (!coachingStarted) yield* put(setRules([]));
}
