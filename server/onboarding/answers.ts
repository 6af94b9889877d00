import { z } from 'zod';
import { configData } from '@/config/configData';
import { QuizMealAnswerYes } from '@/constants/quiz';
import { UnitSystems } from '@/constants/units';
import { Genders, type TrainingPlanGroup, UserSegments } from '@/constants/user';
import type { Profile } from '../session/clients';
import { generalQuestions } from './questions';

/**
 * The widest figures that the app lets anybody enter, in either system of units: 88 lb to 700.9 lb, 3 ft to
 * 300 cm.
 */
export const bodyFigures = {
  age: z.number().min(14).max(120),
  height: z.number().min(91).max(300),
  weight: z.number().min(39.9).max(318),
};

const foodAnswers = {
  allergies: manyOf('allergies'),
  no_vegetables: manyOf('no_vegetables'),
  no_carbs: manyOf('no_carbs'),
  no_fruits: manyOf('no_fruits'),
  no_other_ingredients: manyOf('no_other_ingredients'),
  diet: oneOf('diet'),
};

export const generalAnswersForm = z.object({
  gender: z.enum(Genders).default(Genders.FEMALE),
  had_exercise: oneOf('had_exercise'),
  goal: oneOf('goal'),
  running_surface: oneOf('running_surface'),
  estimated_distance: oneOf('estimated_distance'),
  preferred_time: manyOf('preferred_time'),
  /** 1 is Monday. */
  weekday: z.array(z.int().min(1).max(7)).max(7).default([]),
  problems: manyOf('problems'),
  emotional_state: oneOf('emotional_state'),
  would_like_meal_plan: oneOf('would_like_meal_plan'),
  ...foodAnswers,
  age: bodyFigures.age,
  height: bodyFigures.height,
  weight: bodyFigures.weight,
  desired_weight: bodyFigures.weight,
  unit_system: z.enum(UnitSystems).default(UnitSystems.METRIC),
});

export const nutritionAnswersForm = z.object(foodAnswers);

export type GeneralAnswers = z.output<typeof generalAnswersForm>;

/** The training days of people who named none. */
const usualDays = [1, 3, 5];

export function toProfile(answers: GeneralAnswers): Profile {
  const days = answers.weekday.length ? [...new Set(answers.weekday)].sort() : usualDays;
  const segment = toSegment(answers);
  const group = configData.segment_to_training_plan_group_map[segment];
  return {
    gender: answers.gender,
    age: answers.age,
    height: answers.height,
    weight: answers.weight,
    starting_weight: answers.weight,
    target_weight: answers.desired_weight,
    main_goal: answers.goal,
    segment,
    training_group: group,
    running_level: findFirstLevel(answers, group),
    workout_days: days,
    workouts_per_week: days.length,
    workouts_generated: false,
    wants_meal: answers.would_like_meal_plan === QuizMealAnswerYes,
  };
}

/** The race that people can run now, or nearly. Only those who can run 5 km and want to run further train for the next. */
function toSegment({ goal, had_exercise, estimated_distance = '' }: GeneralAnswers): UserSegments {
  if (goal !== 'goal_run' && goal !== 'goal_pace') return UserSegments.WEIGHT_LOSS;
  if (goal === 'goal_run' && estimated_distance === 'up_to_5_km') return UserSegments.TEN_K;
  const race = racesByDistance[estimated_distance] ?? UserSegments.FIVE_K;
  // Nobody can begin the half marathon's plan after months without running.
  return had_exercise === 'no' && race === UserSegments.TWENTY_ONE_K ? UserSegments.TEN_K : race;
}

const racesByDistance: Partial<Record<string, UserSegments>> = {
  up_to_10_km: UserSegments.TEN_K,
  up_to_21_km: UserSegments.TWENTY_ONE_K,
  '42_km_or_more': UserSegments.TWENTY_ONE_K,
};

/** Most people can run half of the distance that they think they can. The first run then shows more. */
const levelsByDistance: Partial<Record<string, number>> = {
  up_to_3_km: 3,
  up_to_5_km: 4,
  up_to_10_km: 8,
  up_to_21_km: 12,
  '42_km_or_more': 12,
};

/** For people who haven't run for months. They run and walk in turn. */
const highestWithoutRunning = 4;

function findFirstLevel({ had_exercise, estimated_distance = '' }: GeneralAnswers, group: TrainingPlanGroup) {
  const { min, max } = configData.training_plan_levels_per_group[group];
  const highest = had_exercise === 'no' ? highestWithoutRunning : max;
  return Math.max(min, Math.min(highest, levelsByDistance[estimated_distance] ?? 1));
}

function oneOf(question: string) {
  return z.enum(optionsOf(question)).optional();
}

function manyOf(question: string) {
  return z.array(z.enum(optionsOf(question))).optional();
}

function optionsOf(question: string) {
  const options = generalQuestions.find(({ key }) => key === question)?.options_text ?? [];
  return options.map(({ key }) => String(key));
}
