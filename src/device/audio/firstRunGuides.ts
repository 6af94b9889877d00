import { config } from '@/config/config';
import { ExerciseAudioGuideTriggerTypes, ExerciseAudioGuideTypes } from '@/constants/audio';
import type { ExerciseAudioGuide } from '@/records/audio';

const fromFirstToLast = Array.from({ length: 13 }, (_, index) => index + 1);

/** Recorded talks that accompany a first run, each file at its second. They exist in one language and one voice. */
export const createFirstRunGuide = (
  seconds: readonly number[],
  prefix: string,
  files: readonly number[] = fromFirstToLast,
): ExerciseAudioGuide => ({
  type: ExerciseAudioGuideTypes.DURATION,
  isResumable: true,
  triggers: seconds.map((value, index) => ({
    value,
    type: ExerciseAudioGuideTriggerTypes.SECONDS,
    url: `${config.ASSETS_URL}audio/en/norvale/guides/fr_10min/${prefix}_${files[index]}.mp3`,
    nonInterruptable: index === seconds.length - 1,
  })),
});

const run = 'guide_fr_10min';
const walk = 'guide_fr_walk';
const longRun = [1, 2, 3, 4, 5, 7, 6, 8, 9, 10, 11, 12, 13];

export const audioGuideFirstRun10MinsRun = createFirstRunGuide(
  [0, 40, 100, 130, 195, 260, 300, 360, 439, 495, 538, 580, 598],
  run,
);
export const audioGuideFirstRun30MinsWalk = createFirstRunGuide(
  [0, 240, 600, 900, 904, 914, 1200, 1500, 1504, 1514, 1680, 1800],
  walk,
  [1, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13],
);

/** By the seconds that the exercise lasts. */
type GuidesByDuration = Readonly<Partial<Record<number, ExerciseAudioGuide>>>;

export const audioGuideFirstRunByDurationRun: GuidesByDuration = {
  600: audioGuideFirstRun10MinsRun,
  1200: createFirstRunGuide([0, 79, 199, 349, 480, 600, 680, 780, 840, 975, 1138, 1180, 1198], run, longRun),
  1800: createFirstRunGuide(
    [0, 109, 379, 529, 690, 900, 1020, 1200, 1279, 1455, 1738, 1780, 1798],
    run,
    longRun,
  ),
};

export const audioGuideFirstRunByDurationWalk: GuidesByDuration = {
  600: createFirstRunGuide([0, 120, 300, 424, 434, 480, 600], walk, [1, 3, 5, 6, 7, 12, 13]),
  1200: createFirstRunGuide(
    [0, 240, 600, 724, 734, 1024, 1034, 1080, 1200],
    walk,
    [1, 3, 5, 6, 7, 10, 11, 12, 13],
  ),
  1800: audioGuideFirstRun30MinsWalk,
};
