import { getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { textsIn } from '../frame/textsIn';
import type { Client } from '../session/clients';
import { buildSections } from './buildSections';
import { createRestDay } from './createRestDay';
import { dayIdOf, type Plan } from './plans';
import { findWorkout } from './workouts';

/** A plan as the app reads it: its weeks list Monday first, whatever weekday the plan starts on. */
export function servePlan(plan: Plan, language: Client['locale'], assets: string) {
  const start = parseTarvoDate(plan.starts_on);
  const text = textsIn(language);
  return {
    id: plan.id,
    level: plan.level,
    starts_at_local_time: `${plan.starts_on}T00:00:00`,
    weeks: [0, 1].map((week) => {
      const days = plan.days
        .map((planned, day) => ({ planned, day, weekday: getDayFromDate(start, day) }))
        .slice(week * 7, week * 7 + 7)
        .sort((a, b) => a.weekday - b.weekday);
      return {
        rescheduled_days: days.filter(({ planned }) => planned.workout).map(({ weekday }) => weekday + 1),
        days: days.map(({ day, planned: { workout, status } }) => ({
          id: dayIdOf(plan, day),
          status,
          ...(workout
            ? {
                key: workout,
                type: 'workout',
                title: workout,
                description: findWorkout(workout).description ?? workout,
                workouts: buildSections(workout, plan, week, assets),
              }
            : createRestDay(day, text, assets)),
        })),
      };
    }),
  };
}
