import { TarvoLanguages } from '@/constants/languages';
import {
  ActivityTypes,
  RunTypes,
  WorkoutDayTypes,
  WorkoutDevices,
  WorkoutMeasureTypes,
  WorkoutSectionTypes,
} from '@/constants/workout';
import { createAudioUrlsForExercise } from '@/device/audio/createAudioUrlsForExercise';
import {
  audioGuideFirstRunByDurationRun,
  audioGuideFirstRunByDurationWalk,
} from '@/device/audio/firstRunGuides';
import { getStageChangeAudio } from '@/device/audio/getStageChangeAudio';
import type { CueVoice } from '@/records/audio';
import type { PlanDay, PlanDaySections, WorkoutExercise } from '@/records/plan';
import type { CurrentWorkout, CurrentWorkoutSection } from '@/records/workout';
import { getLocationMode } from '@/utils/run/getLocationMode';
import { getSectionsItemTotalIndex } from './sections';

interface Choices {
  wantsWarmup?: boolean;
  wantsCooldown?: boolean;
  useTreadmill: boolean;
  /** Without the phone's location, no distance would ever be reached, so exercises are measured by time. */
  hasLocation: boolean;
  locale: TarvoLanguages;
  voice: CueVoice;
  /** The stored plan, to which the day belongs. */
  planId?: number;
}

/** In the order in which they are done. */
const stages = ['warm_up', 'workout', 'cooldown'] as const satisfies readonly (keyof PlanDaySections)[];

/** A day of the plan as it is run today. */
export function createCurrentWorkout(day: PlanDay, choices: Choices): CurrentWorkout {
  const { id, type, week, day: dayOfWeek, status, activityType, name, title } = day;
  const runType = getRunType(day);
  const wanted = stages.filter(
    (stage) =>
      (stage !== 'warm_up' || choices.wantsWarmup) && (stage !== 'cooldown' || choices.wantsCooldown),
  );
  const workout = wanted
    .flatMap((stageName) => {
      const planned = day.workouts[stageName];
      if (!planned?.exercises.length) return [];
      const { exercises, ...section } = planned;
      const sectionType = section.type ?? stageName;
      const data = exercises.map((exercise) => prepareExercise(exercise, day, sectionType, choices));
      const finishAudio = getStageChangeAudio(sectionType, choices.locale, choices.voice);
      return [{ ...section, type: sectionType, stageName, data, finishAudio }];
    })
    .map((section, index): CurrentWorkoutSection => ({ ...section, index }));
  return {
    workout,
    attributes: {
      week: week === undefined ? undefined : week - 1,
      day: dayOfWeek === undefined ? undefined : dayOfWeek - 1,
      workoutId: id,
      planId: choices.planId,
      name: name ?? title ?? '',
      type,
      device: WorkoutDevices.APP,
      mode: getLocationMode(choices.useTreadmill),
    },
    status,
    activityType,
    runType,
    length: getSectionsItemTotalIndex(workout, 0),
    isCompleted: false,
  };
}

/** Before the first run the runner chooses whether to walk. */
const getRunType = ({ activityType, pickedRunType, runType = RunTypes.RUN }: PlanDay) =>
  (activityType === ActivityTypes.FIRST_RUN && pickedRunType) || runType;

function prepareExercise(
  planned: WorkoutExercise,
  day: PlanDay,
  sectionType: WorkoutSectionTypes,
  { useTreadmill, hasLocation, locale, voice }: Choices,
): WorkoutExercise {
  const { fallbackDuration } = planned;
  const exercise: WorkoutExercise =
    (useTreadmill || !hasLocation) && fallbackDuration
      ? {
          ...planned,
          duration: fallbackDuration,
          measure: WorkoutMeasureTypes.DURATION,
          distance: undefined,
        }
      : { ...planned };

  const isFirstRun = day.activityType === ActivityTypes.FIRST_RUN;
  if (isFirstRun && sectionType === WorkoutSectionTypes.RUNNING && locale === TarvoLanguages.EN) {
    const isWalk = getRunType(day) === RunTypes.WALK;
    const guides = isWalk ? audioGuideFirstRunByDurationWalk : audioGuideFirstRunByDurationRun;
    exercise.specialAudioGuide = guides[exercise.duration ?? 0];
  }
  if (day.type === WorkoutDayTypes.WORKOUT) {
    const urls = createAudioUrlsForExercise(exercise, locale, voice);
    // In German the time or the distance comes before the name.
    exercise.audioUrls = locale === TarvoLanguages.DE ? urls?.reverse() : urls;
  }
  return exercise;
}
