import { TrainingPlanGroup } from '@/constants/user';
import { Refusal } from '../frame/Refusal';
import type { ExerciseKey, WorkoutKey } from './workouts';

/** How long a run or a walk is. If it is measured by distance, `minutes` is the time that an easy run takes for it. */
export interface Length {
  minutes: number;
  kilometres?: number;
}

/** How people move: walking, running and walking in turn, or running all the way. */
interface Way {
  warmUp: ExerciseKey;
  easy: readonly WorkoutKey[];
  /** For tired legs, where the easy workouts would still ask too much. */
  recovery?: WorkoutKey;
  long: WorkoutKey;
  assessment: ExerciseKey;
}

export interface Level {
  /** Minutes of a week with three workouts, without warm-ups and cool-downs. */
  week: number;
  long: Length;
  /** What the assessment asks for. The app promises it to people who finish the level. */
  goal: Length;
  way: Way;
  /** Seconds of running and of walking. */
  turns?: readonly [run: number, walk: number];
  /** The most important ones come first: with few training days, there is no room for the others. */
  hard: readonly WorkoutKey[];
}

const walking: Way = {
  warmUp: 'sp_moderate_walking',
  easy: ['sp_moderate_walking'],
  long: 'long_walk',
  assessment: 'sp_fast_walking',
};
const runWalking: Way = {
  warmUp: 'sp_moderate_walking',
  easy: ['sp_run_walk'],
  long: 'long_run_walk',
  assessment: 'walk_run_no_rest',
};
const running: Way = {
  warmUp: 'sp_slow_run',
  easy: ['sp_strides', 'sp_slow_run'],
  recovery: 'sp_recovery_run',
  long: 'sp_long_run',
  assessment: 'sp_moderate_run',
};

const intervals = 'sp_interval_runs';
const tempo = 'sp_tempo_run';
const hills = 'sp_uphill_runs';

/** From the first walk to the half marathon. The plans for 5 and 10 km end on the way. */
const toTheRaces: readonly Level[] = [
  walk(35, 15, 15, 'walk_stairs_walk_stretch', 'stretch_walk_strength'),
  walk(50, 20, 20, 'stretch_walk_strength', 'walk_stairs_walk_stretch'),
  walk(50, 25, 25, 'very_fast_interval_walking', 'stretch_walk_strength'),
  runWalk([60, 120], 60, 25, 20, 'very_slow_interval_run', 'warmup_uphill_walk_stretch_walk', 'fartlek_walk'),
  runWalk([90, 90], 65, 25, 25, 'steady_interval_run_walk', 'mixed_run_sprint'),
  runWalk([120, 60], 75, 30, 30, 'fartlek_walk', hills, 'mixed_run_sprint'),
  runWalk([180, 60], 80, 30, 35, 'speed_strength', 'fartlek_walk'),
  runWalk([300, 60], 85, 35, 40, 'mixed_run_sprint', 'warmup_uphill_walk_stretch_walk'),

  run(90, 5, 6, 'sp_short_intervals', tempo, hills),
  run(95, 5, 7, hills, intervals, tempo),
  run(100, 6, 5, intervals, tempo, hills),
  run(105, 6, 7, hills, tempo, intervals),
  run(110, 6, 8, intervals, hills, tempo),
  run(115, 7, 8, tempo, hills, intervals),
  run(120, 7, 8, tempo, intervals, hills),
  run(125, 8, 10, intervals, tempo, hills),

  run(130, 8, 10, tempo),
  run(145, 9, 12, intervals, tempo),
  run(150, 10, 12, tempo, intervals),
  run(165, 10, 14, intervals, tempo),
  run(170, 12, 14, tempo, intervals),
  run(180, 12, 16, hills, intervals, tempo),
  run(185, 14, 16, intervals, tempo),
  run(195, 14, 18, tempo, intervals),
  run(205, 14, 18, intervals, tempo),
  run(215, 14, 21, tempo, intervals),
];

/** Slower, with more time to get used to running. */
const toTheTargetWeight: readonly Level[] = [
  ...toTheRaces.slice(0, 4),
  runWalk([90, 90], 65, 25, 20, 'steady_interval_run_walk', 'mixed_run_sprint'),
  runWalk([120, 60], 75, 30, 30, 'fartlek_walk', hills, 'mixed_run_sprint'),
  runWalk([180, 60], 80, 35, 30, 'speed_strength', 'fartlek_walk'),
  runWalk([240, 60], 90, 40, 45, 'mixed_run_sprint', 'warmup_uphill_walk_stretch_walk'),
  runWalk([300, 60], 95, 40, 45, 'climb_stairs_walk', 'mixed_run_sprint'),
  runWalk([480, 60], 100, 45, 50, 'mixed_interval_run', 'fartlek'),
  jog(100, 5, 5.6, 'mixed_long_sprint', hills),
  jog(105, 5, 6, 'steady_interval_run', 'mixed_run_sprint'),
  jog(110, 5, 6.4, 'accelerating_fartlek', 'steady_interval_run'),
  jog(115, 6, 7.2, 'mixed_fartlek', 'mixed_long_sprint'),
];

export function findLevel(group: TrainingPlanGroup, level: number): Level {
  const found = (group === TrainingPlanGroup.DEFAULT ? toTheTargetWeight : toTheRaces)[level];
  if (!found) throw new Refusal(404, 'This plan has no such level');
  return found;
}

const lastCommonLevel = 6;

/**
 * The level at which somebody goes on when they change to another plan. It may be higher than the highest one of that
 * plan. Up to the first five kilometres without a break, the plan for weight loss has two levels more, so level 7 of
 * another plan is level 9 there.
 */
export function carryLevel(level: number, from: TrainingPlanGroup, to: TrainingPlanGroup) {
  const wasSlower = from === TrainingPlanGroup.DEFAULT;
  const isSlower = to === TrainingPlanGroup.DEFAULT;
  if (wasSlower === isSlower || level <= lastCommonLevel) return level;
  return isSlower ? level + 2 : Math.max(lastCommonLevel, level - 2);
}

function walk(week: number, long: number, goal: number, ...hard: WorkoutKey[]): Level {
  return { week, long: { minutes: long }, goal: { minutes: goal }, way: walking, hard };
}

function runWalk(
  turns: Level['turns'],
  week: number,
  long: number,
  goal: number,
  ...hard: WorkoutKey[]
): Level {
  return { week, long: { minutes: long }, goal: { minutes: goal }, way: runWalking, turns, hard };
}

function run(week: number, long: number, goal: number, ...hard: WorkoutKey[]): Level {
  return { week, long: toLength(long, 7), goal: toLength(goal, 7), way: running, hard };
}

function jog(week: number, long: number, goal: number, ...hard: WorkoutKey[]): Level {
  return { week, long: toLength(long, 9), goal: toLength(goal, 9), way: running, hard };
}

function toLength(kilometres: number, minutesEach: number): Length {
  return { kilometres, minutes: 5 * Math.round((kilometres * minutesEach) / 5) };
}
