import { z } from 'zod';
import { distanceUnitsByType } from '@/constants/units';
import { BEActivityTypes, LocationModes } from '@/constants/workout';
import type { HistoryRun, HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';
import type { LevelStatistics } from '@/records/plan';
import { addDaysToTarvoDate } from '@/utils/dates';
import { getTimeFromSeconds } from '@/utils/durations';
import { toNum } from '@/utils/numbers';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { metersDistanceFromBig } from '@/utils/run/distances';
import { calculatePace } from '@/utils/run/pace';
import type { Topic } from '../frame/context';
import { readQuery } from '../frame/readInput';
import { type Plan, plansOf } from '../plan/plans';
import type { Client } from '../session/clients';
import { signedInClient } from '../session/signedInClient';
import { type SavedRun, type SavedWorkout, savedWorkoutsOf } from '../workout/savedWorkouts';

const historyTypes = {
  [BEActivityTypes.FIRST_RUN]: 'firstRun',
  [BEActivityTypes.FREE_RUN]: 'freeRun',
  [BEActivityTypes.WORKOUT]: 'trainingPlan',
} as const;

const pageForm = z.object({
  page: z.coerce.number().int().min(0).default(0),
  per_page: z.coerce.number().int().min(1).max(100).default(10),
});

/** Past workouts, and what they add up to. */
export const historyRoutes: Topic = (app, context) => {
  const workouts = savedWorkoutsOf(context);
  const plans = plansOf(context);

  app.get('/api/plan/history', (c) => {
    const client = signedInClient(c, context);
    const { page, per_page } = readQuery(c, pageForm);
    const newestFirst = workouts
      .all(client)
      .sort((a, b) => Date.parse(b.completion_date) - Date.parse(a.completion_date));
    return c.json(
      newestFirst.slice(page * per_page, (page + 1) * per_page).map((one) => toItem(client, one)),
    );
  });

  app.get('/api/workouts/:id{[0-9]+}', (c) => {
    const client = signedInClient(c, context);
    const workout = workouts.get(client, Number(c.req.param('id')));
    return c.json({
      workout_status_id: workout.id,
      time_spent: workout.time_spent,
      calories: workout.calories,
      runs: workouts.runsOf(client, workout).map((run) => toRun(client, run)),
    } satisfies HistoryWorkoutDetail);
  });

  app.get('/api/runs/:id{[0-9]+}', (c) => {
    const client = signedInClient(c, context);
    return c.json(toFreeRun(client, workouts.getRun(client, Number(c.req.param('id')))));
  });

  app.get('/api/statistics/levels', (c) => {
    return c.json({ success: true, data: findStatistics(signedInClient(c, context)) });
  });

  app.get('/api/statistics/levels/:level{[0-9]+}', (c) => {
    const level = c.req.param('level');
    const statistics = findStatistics(signedInClient(c, context))[level];
    return c.json({ success: true, data: statistics ? { [level]: statistics } : {} });
  });

  function toItem(client: Client, workout: SavedWorkout): HistoryWorkoutItem {
    const runs = workouts.runsOf(client, workout);
    const { distance, pace, climb, heartRate } = addUp(runs);
    const [first] = runs;
    const type = historyTypes[workout.type];
    const day = workout.day_id ? plans.findDay(client, workout.day_id).planned : undefined;
    return {
      id: workout.id,
      type,
      key: type === 'trainingPlan' ? day?.workout : undefined,
      free_run_id: type === 'trainingPlan' ? undefined : first?.id,
      completion_date: workout.completion_date,
      time_spent: workout.time_spent,
      distance,
      pace,
      elevation_gain: climb,
      hr_average: heartRate,
      splits: first?.splits ?? undefined,
      notes: workout.notes ?? undefined,
      effort: workout.effort ?? undefined,
      source: workout.source,
    };
  }

  function toRun(client: Client, { workout_id, hr_average, splits, ...run }: SavedRun): HistoryRun {
    const { mode, source } = workouts.get(client, workout_id);
    return {
      ...run,
      workout_status_id: workout_id,
      hr_average: hr_average ?? undefined,
      mode,
      source,
      points: workouts.getPoints(client, run.id),
    };
  }

  /**
   * A free run is shown as one run, so its parts are added up. It has several if it was a workout of a plan that had
   * ended before the workout did: the app then saves it as a free run.
   */
  function toFreeRun(client: Client, run: SavedRun): HistoryRun {
    const workout = workouts.get(client, run.workout_id);
    const runs = workouts.runsOf(client, workout);
    const isPart = workout.type === BEActivityTypes.WORKOUT || workout.mode === LocationModes.TREADMILL;
    if (isPart || runs.length === 1) return toRun(client, run);
    const { distance, pace, climb, heartRate } = addUp(runs);
    return {
      ...toRun(client, run),
      distance,
      hr_average: heartRate,
      elevation_gain: climb,
      total_time: workout.time_spent,
      calories: workout.calories,
      pace,
      points: runs.flatMap(({ id }) => workouts.getPoints(client, id)),
    };
  }

  /**
   * The figures of each level, by its number. If somebody has had several plans of a level, those of the latest one.
   */
  function findStatistics(client: Client) {
    const statistics: Record<string, LevelStatistics> = {};
    const done = workouts.all(client).flatMap((workout) => {
      if (!workout.day_id) return [];
      const { plan, day } = plans.findDay(client, workout.day_id);
      return [{ planId: plan.id, date: addDaysToTarvoDate(plan.starts_on, day), workout }];
    });
    for (const plan of plans.begun(client)) {
      const own = done.filter(({ planId }) => planId === plan.id);
      // A new plan takes over the days of this week that are already done. Their workouts belong to the plan before it,
      // but count for this one, too.
      const taken = new Set(findDoneDates(plan));
      for (const { date } of own) taken.delete(date);
      const others = done.filter(({ planId, date }) => planId !== plan.id && taken.has(date));
      const runs = [...own, ...others].map(({ workout }) => workouts.runsOf(client, workout));
      const { distance, time } = addUp(runs.flat());
      // The time of a workout without a distance would make all the others look slow.
      const { pace } = addUp(runs.filter((parts) => addUp(parts).distance > 0).flat());
      const planned = plan.days.filter(({ workout }) => workout);
      statistics[plan.level] = {
        runsCompleted: planned.filter(isWorkoutDone).length,
        runsTotal: planned.length,
        displayDistance: metersDistanceFromBig(distance, client.unit),
        displayTime: getTimeFromSeconds(time),
        displayPace: `${calculatePace(pace, client.unit)} /${distanceUnitsByType[client.unit]}`,
      };
    }
    return statistics;
  }
};

const findDoneDates = ({ starts_on, days }: Plan) =>
  days.flatMap((day, index) => (isWorkoutDone(day) ? [addDaysToTarvoDate(starts_on, index)] : []));

function addUp(runs: SavedRun[]) {
  const sum = (read: (run: SavedRun) => number) => runs.reduce((total, run) => total + read(run), 0);
  const distance = sum((run) => run.distance);
  const moving = sum(findTimeOfMoving);
  const measured = sum((run) => (run.hr_average ? run.total_time : 0));
  return {
    distance,
    time: sum((run) => run.total_time),
    pace: moving && distance / moving,
    climb: sum((run) => run.elevation_gain),
    heartRate: sum((run) => (run.hr_average ?? 0) * run.total_time) / measured || undefined,
  };
}

/** The time that was saved can be longer: that of the first run includes the stretching. */
function findTimeOfMoving({ distance, pace, total_time }: SavedRun) {
  const speed = toNum(pace);
  return speed > 0 ? distance / speed : total_time;
}
