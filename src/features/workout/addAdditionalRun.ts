import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { createAudioUrlsForExercise } from '@/device/audio/createAudioUrlsForExercise';
import { t } from '@/locales';
import type { WorkoutExercise } from '@/records/plan';
import type { WorkoutStage } from '@/records/workout';
import { loadWorkoutAudio } from './loadWorkoutAudio';

const key = 'sp_additional_run';

/** After the last run of a workout, its runner may go on for as long as they like. This is offered once. */
export function* addAdditionalRun({ section, index }: WorkoutStage): SagaGenerator<void> {
  const isOffered = yield* select(selectors.experiments.getFeature(GrowthbookFeatureKeys.ADDITIONAL_RUN));
  const lastRun = yield* select(selectors.workouts.getLastRunExercise);
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  const isThere = workout?.workout.some(({ data }) => data.some((exercise) => exercise.key === key));
  const comesNext = section === lastRun.section && index === lastRun.index + 1;
  if (!isOffered || isThere || !comesNext) return;

  const locale = yield* select(selectors.user.getLocale);
  const voice = yield* select(selectors.audioCues.getVoice);
  const exercise: WorkoutExercise = {
    type: 'exercise',
    id: 999,
    key,
    title: t('workoutTitles:sp_additional_run'),
    titleKey: key,
    needsLocation: true,
    unlimited: true,
  };
  const audioUrls = createAudioUrlsForExercise(exercise, locale, voice) ?? [];
  yield* call(loadWorkoutAudio, audioUrls);
  Analytics.maybeLogCustomEvent(AnalyticsEvents.OPTIONAL_RUN_RECORDED);
  yield* put(
    actions.workouts.insertExerciseToWorkout({ section, index, excersise: { ...exercise, audioUrls } }),
  );
}
