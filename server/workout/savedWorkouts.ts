import type { z } from 'zod';
import { AchievementTrophyType, MedalType, TrophyTypes } from '@/constants/streaks';
import { BEActivityTypes } from '@/constants/workout';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import type { BackendContext } from '../frame/context';
import { nextId } from '../frame/nextId';
import { Refusal } from '../frame/Refusal';
import { plansOf } from '../plan/plans';
import type { Client } from '../session/clients';
import { streaksOf } from '../streaks/streaks';
import type { changeForm, pointsForm, runForm, workoutForm } from './workoutForms';

export type SavedRun = z.output<typeof runForm> & { id: number; workout_id: number };

export type SavedWorkout = Omit<z.output<typeof workoutForm>, 'runs'> & {
  id: number;
  run_ids: number[];
  /** Whether it has made the streak longer. */
  has_counted: boolean;
};

/** Metres. They are a little short of the full distance, because the app then already shows 3.1 and 6.2 miles. */
const medals = [
  { key: AchievementTrophyType.FIVE_K, distance: 4980 },
  { key: AchievementTrophyType.TEN_K, distance: 9969 },
];

export function savedWorkoutsOf(context: Pick<BackendContext, 'store' | 'now'>) {
  const workouts = context.store.table<SavedWorkout>('workouts');
  const runs = context.store.table<SavedRun>('runs');
  const points = context.store.table<z.output<typeof pointsForm>>('runPoints');
  const plans = plansOf(context);
  const streaks = streaksOf(context);

  function get(client: Client, id: number) {
    const workout = workouts.get(`${client.code}/${id}`);
    if (!workout) throw new Refusal(404, 'There is no such workout');
    return workout;
  }

  function getRun(client: Client, id: number) {
    const run = runs.get(`${client.code}/${id}`);
    if (!run) throw new Refusal(404, 'There is no such run');
    return run;
  }

  /**
   * If a reply gets lost, the app posts the workout again. So one that ended at the same moment on the same device is
   * the same workout, and is replaced.
   */
  function save(client: Client, { runs: parts, ...posted }: z.output<typeof workoutForm>) {
    if (posted.day_id) plans.findDay(client, posted.day_id);
    const known = workouts
      .all(client.code)
      .find(
        (one) => one.completion_date === posted.completion_date && one.source_device === posted.source_device,
      );
    const workout = {
      // Since it was first saved, it may have been given a plan day.
      ...known,
      ...posted,
      id: known?.id ?? nextId(context),
      run_ids: parts.map((_, index) => known?.run_ids[index] ?? nextId(context)),
      has_counted: known?.has_counted ?? false,
    };
    for (const id of known?.run_ids ?? []) runs.delete(`${client.code}/${id}`);
    parts.forEach((part, index) => {
      const id = workout.run_ids[index] ?? 0;
      runs.set(`${client.code}/${id}`, { ...part, id, workout_id: workout.id });
    });
    return keep(client, workout);
  }

  function change(client: Client, id: number, { runs: parts = [], ...changes }: z.output<typeof changeForm>) {
    const workout = get(client, id);
    if (changes.day_id) plans.findDay(client, changes.day_id);
    const changed = parts.map((part) => ({ ...getRun(client, part.id), ...part }));
    if (changed.some(({ workout_id }) => workout_id !== id))
      throw new Refusal(400, 'runs: not of this workout');
    for (const run of changed) {
      // If a workout has only one run, the run's calories change with those of the workout.
      const calories = workout.run_ids.length === 1 ? (changes.calories ?? run.calories) : run.calories;
      runs.set(`${client.code}/${run.id}`, { ...run, calories });
    }
    return keep(client, { ...workout, ...changes });
  }

  /** Stores a workout, and changes the plan, the streak and the trophies accordingly. */
  function keep(client: Client, workout: SavedWorkout) {
    const isFirstRun = workout.type === BEActivityTypes.FIRST_RUN;
    const doesDay = workout.day_id ? !isWorkoutDone(plans.findDay(client, workout.day_id).planned) : false;
    const isNew = !workout.has_counted && isWorkoutDone(workout) && (isFirstRun || doesDay);
    if (workout.day_id) plans.setStatus(client, workout.day_id, workout.status);
    if (isFirstRun && !streaks.hasFirstRun(client)) plans.forgetMissed(client);
    if (isNew) streaks.addRun(client, workout);
    plans.endBreak(client, workout.completion_date);
    const kept = { ...workout, has_counted: workout.has_counted || isNew };
    workouts.set(`${client.code}/${workout.id}`, kept);
    giveAwards(client, workout);
    return kept;
  }

  function giveAwards(client: Client, workout: SavedWorkout) {
    const trophy = MedalType.TROPHY;
    const distance = workout.run_ids.reduce((sum, id) => sum + getRun(client, id).distance, 0);
    for (const medal of medals) {
      if (distance >= medal.distance) {
        streaks.award(client, medal.key, workout, { key: medal.key, achievement_type: trophy });
      }
    }
    if (workout.type === BEActivityTypes.FIRST_RUN) {
      const key = TrophyTypes.FIRST_RUN;
      streaks.award(client, key, workout, { key, achievement_type: MedalType.STREAK });
    }
    const week = workout.day_id ? plans.findWeek(client, workout.day_id) : undefined;
    if (week?.isPerfect) {
      const key = AchievementTrophyType.PERFECT_WEEK;
      streaks.award(client, `${key}/${week.starts_on}`, workout, { key, achievement_type: trophy });
    }
  }

  return {
    all: (client: Client) => workouts.all(client.code),
    get,
    save,
    change,
    getRun,
    runsOf: (client: Client, workout: SavedWorkout) => workout.run_ids.map((id) => getRun(client, id)),
    getPoints: (client: Client, runId: number) => points.get(`${client.code}/${runId}`) ?? [],
    setPoints: (client: Client, runId: number, path: z.output<typeof pointsForm>) =>
      points.set(`${client.code}/${getRun(client, runId).id}`, path),
  };
}
