import type { TextKey, TextName } from '@/locales';

type PreviewKey = TextName<'levelPreviews'>;

/** What a level holds, as keys among the "levelPreviews" texts. A level without a description has none of them. */
export interface LevelDescription {
  summary?: PreviewKey;
  /** Some of these keys belong to the "workoutTitles" texts. */
  workouts?: readonly (PreviewKey | TextKey)[];
  results?: PreviewKey;
  requirements?: PreviewKey;
}

/** The first one describes level 0. */
export const LevelDescriptions: readonly LevelDescription[] = [
  {
    summary: 'shortDistanceFastWalking',
    workouts: ['longWalks', 'stairWalks', 'strengthExercises', 'coreBodyStrength'],
    results: 'ableToWalk',
    requirements: 'entry0',
  },
  {
    summary: 'mediumDistanceFastWalker',
    workouts: ['longWalks', 'stairWalks', 'strengthExercises', 'stretchingExercises'],
    results: 'manageToWalk',
    requirements: 'entry1',
  },
  {
    summary: 'longDistanceFastWalker',
    workouts: ['squads', 'longNFastWalks', 'mixedLongWalks', 'stretchingExercises'],
    results: 'capableFastWalking',
    requirements: 'entry2',
  },
  {
    summary: 'longDistanceSlowRunner',
    workouts: ['shortIntervalRuns', 'mediumSpeedSprint', 'stretchingExercises', 'uphillWalks'],
    results: 'ableSlowRun',
    requirements: 'entry3',
  },
  {
    summary: 'letsStartRunning',
    workouts: ['strenghTraining', 'sprints', 'intervalRuns', 'mixedSpeedRuns'],
    results: 'capableSlowRunning',
    requirements: 'entry4',
  },
  {
    summary: 'gettingYouUpToSpeed',
    workouts: ['sprintsMedIntensity', 'fartlekRunWalk', 'uphillRuns', 'strenghTraining'],
    results: 'run2Miles',
    requirements: 'entry5',
  },
  {
    summary: 'toPreventInjuries',
    workouts: ['strenghTraining', 'fartlekRunWalk', 'speedTraining'],
    results: 'run2p5Miles',
    requirements: 'entry6',
  },
  {
    summary: 'improveRunningDistance',
    workouts: ['longSlowRun', 'sprints', 'uphillFastWalking'],
    results: 'run3Miles',
    requirements: 'entry7',
  },
];

const strides = 'workoutTitles:sp_strides';

/** The first one describes level 8. The names of the texts count levels as people do, from 1. */
export const LevelDescriptions10k: readonly LevelDescription[] = (
  [9, 10, 11, 12, 13, 14, 15, 16] as const
).map((level) => ({
  summary: `10kLevelOverviewLevel${level}`,
  workouts: ['intervalRuns', strides, 'tempoRuns', 'uphillRuns', 'recoveryRuns'],
  results: `10kExpectedResultsLevel${level}`,
}));

const describe21k = (
  level: 17 | 18 | 19 | 20 | 21 | 22 | 23 | 24 | 25 | 26,
  ...workouts: (PreviewKey | TextKey)[]
): LevelDescription => ({
  summary: `21kLevelOverviewLevel${level}`,
  workouts,
  results: `21kExpectedResultsLevel${level}`,
});

/** The first one describes level 16. */
export const LevelDescriptions21k: readonly LevelDescription[] = [
  describe21k(17, strides, 'tempoRuns', 'recoveryRuns'),
  describe21k(18, 'intervalRuns', strides, 'tempoRuns', 'recoveryRuns'),
  describe21k(19, 'intervalRuns', strides, 'tempoRuns', 'longRuns', 'recoveryRuns'),
  describe21k(20, 'intervalRuns', 'tempoRuns', 'longRuns', 'recoveryRuns'),
  describe21k(21, 'intervalRuns', 'longRuns', strides, 'tempoRuns', 'recoveryRuns'),
  describe21k(22, 'intervalRuns', 'tempoRuns', 'uphillRuns', 'recoveryRuns'),
  describe21k(23, 'intervalRuns', 'tempoRuns', 'recoveryRuns'),
  describe21k(24, 'intervalRuns', 'tempoRuns', 'recoveryRuns'),
  describe21k(25, 'intervalRuns', 'tempoRuns', 'recoveryRuns'),
  describe21k(26, 'intervalRuns', strides, 'tempoRuns', 'recoveryRuns'),
];

const describeWeightLoss = (
  level: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14,
  ...workouts: PreviewKey[]
): LevelDescription => ({
  summary: `weightLossPlanOverviewLevel${level}`,
  workouts,
  results: `expectedResultLevel${level}`,
});

/** The first one describes level 0. */
export const LevelDescriptionsWeightLoss: readonly LevelDescription[] = [
  describeWeightLoss(1, 'longWalks', 'stairWalks', 'strengthExercises', 'coreBodyExercises'),
  describeWeightLoss(2, 'longWalks', 'stairWalks', 'strengthExercises', 'stretchingExercises'),
  describeWeightLoss(3, 'stretchingExercises', 'squads', 'longNFastWalks', 'mixedLongWalks'),
  describeWeightLoss(4, 'shortIntervalRuns', 'mediumSpeedSprint', 'stretchingExercises', 'uphillWalks'),
  describeWeightLoss(5, 'strenghTraining', 'sprints', 'intervalRuns', 'mixedSpeedRuns'),
  describeWeightLoss(6, 'sprintsMedIntensity', 'fartlekRunWalk', 'uphill', 'strenghTraining'),
  describeWeightLoss(7, 'strenghTraining', 'fartlekRunWalk', 'speedTraining'),
  describeWeightLoss(8, 'longSlowRun', 'sprint', 'uphillFastWalking'),
  describeWeightLoss(9, 'slowRun', 'climbingStairs', 'sprint'),
  describeWeightLoss(10, 'mixedIntervalRuns', 'slowRun', 'mediumToFastFartlek'),
  describeWeightLoss(11, 'longSprint', 'longRun', 'uphillRuns'),
  describeWeightLoss(12, 'fastNSteady', 'longRun', 'mixedSpeed'),
  describeWeightLoss(13, 'acceleratingFartlek', 'fastNSteady', 'longRun'),
  describeWeightLoss(14, 'mixedFartlekRun', 'longSprint', 'longRun'),
];
