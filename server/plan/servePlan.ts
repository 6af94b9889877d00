import type { ServedPlan } from '@/records/servedPlan';
import { getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { textsIn } from '../frame/textsIn';
import type { Client } from '../session/clients';
import { effortOf, type PlannedDay } from './arrangeDays';
import { buildSections } from './buildSections';
import { createRestDay } from './createRestDay';
import { findLimits } from './findLimits';
import { findLevel } from './levels';
import { measureWeek } from './measureWeek';
import { dayIdOf, type Plan } from './plans';
import { findWorkout } from './workouts';

/** A plan as the app reads it: its weeks list Monday first, whatever weekday the plan starts on. */
export function servePlan(plan: Plan, client: Client, assets: string): ServedPlan {
  const start = parseTarvoDate(plan.starts_on);
  const level = findLevel(plan.group, plan.level);
  const limits = findLimits(client);
  const surroundings = { assets, text: textsIn(client.locale) };
  return {
    id: plan.id,
    level: plan.level,
    starts_at_local_time: `${plan.starts_on}T00:00:00`,
    weeks: [0, 1].map((week) => {
      const days = plan.days
        .map((planned, day) => ({ planned, day, weekday: getDayFromDate(start, day) }))
        .slice(week * 7, week * 7 + 7)
        .sort((a, b) => a.weekday - b.weekday);
      const lengths = measureWeek({
        level,
        efforts: days.flatMap(({ planned }) => effortOf(planned) ?? []),
        isEasier: week === 0 && plan.begins_easily === true,
        needsCare: limits.needsCare,
        isPrepared: plan.is_prepared === true,
      });
      const serve = (planned: PlannedDay, day: number) => {
        const { workout } = planned;
        const effort = effortOf(planned);
        if (!workout || !effort) return createRestDay(day, limits, surroundings);
        const { description = workout } = findWorkout(workout);
        return {
          key: workout,
          type: 'workout',
          title: workout,
          description,
          workouts: buildSections(workout, level, lengths[effort], limits, surroundings),
        };
      };
      return {
        rescheduled_days: days.filter(({ planned }) => planned.workout).map(({ weekday }) => weekday + 1),
        days: days.map(({ planned, day }) => ({
          id: dayIdOf(plan, day),
          status: planned.status,
          ...serve(planned, day),
        })),
      };
    }),
  };
}
