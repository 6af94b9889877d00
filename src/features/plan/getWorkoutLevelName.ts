import { TrainingPlanGroup } from '@/constants/user';
import type { TextName } from '@/locales';

type LevelName = TextName<'workoutsFullPlan'>;

/** The first one is that of level 0. */
const weightLossLevels: readonly LevelName[] = [
  'newbieWalker',
  'advancingWalker',
  'longDistanceWalker',
  'walkRunRookie',
  'noviceRunner',
  'rookieRunner',
  'advancingJogger',
  'progressingRunner',
  'intermediateRunner',
  'skilledRunner',
  'advancedRunner',
  'seasonedSprinter',
  'runwayRockstar',
  'runMaster',
];

const firstLevelsTo5k: readonly LevelName[] = [
  'rookieWalker',
  'advancingStrider',
  'rapidRoamer',
  'newbieRunner',
  'rookieRunner',
  'advancingJogger',
  'progressingPacer',
  '5kSuperstar',
];

const nextLevelsTo10k: readonly LevelName[] = [
  'steadySpeedRunner',
  '6kSweeper',
  'advancingRacer',
  'steadyStrider',
  'distanceDabbler',
  'seasonedSprinter',
  'dynamicRunner',
  '10kConqueror',
];

const nextLevelsTo21k: readonly LevelName[] = [
  'unstoppableStrider',
  'distanceBuilder',
  'enduranceExplorer',
  'routineRunner',
  'scenicRunner',
  'unwaveringJogger',
  'enduranceEnhancer',
  'limitlessLoper',
  'mileCrusher',
  '21KAce',
];

/** The levels from the first walk to a half marathon. The plan for each race has a part of them. */
const raceLevels = [...firstLevelsTo5k, ...nextLevelsTo10k, ...nextLevelsTo21k];
const firstLevelTo21k = firstLevelsTo5k.length + nextLevelsTo10k.length;

/** The key of a level's name among the "workoutsFullPlan" texts; some levels have none. */
export function getWorkoutLevelName(
  level: number | undefined,
  trainingPlanGroup: TrainingPlanGroup,
): LevelName | undefined {
  if (level === undefined) return undefined;
  switch (trainingPlanGroup) {
    case TrainingPlanGroup.DEFAULT:
      return weightLossLevels[level];
    case TrainingPlanGroup.FIVE_K:
      return firstLevelsTo5k[level];
    case TrainingPlanGroup.TEN_K:
      return level < firstLevelTo21k ? raceLevels[level] : undefined;
    case TrainingPlanGroup.TWENTY_ONE_K:
      return raceLevels[level];
    default:
      return level < firstLevelTo21k ? undefined : raceLevels[level];
  }
}
