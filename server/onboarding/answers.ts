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
const USUAL_DAYS = [1, 3, 5];

export function toProfile(answers: GeneralAnswers): Profile {
  const days = answers.weekday.length ? [...new Set(answers.weekday)].sort() : USUAL_DAYS;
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

/**
 * People who want to run further train for the next distance. Those who want to run faster train for the one that they
 * can run now.
 */
function toSegment({ goal, estimated_distance = '' }: GeneralAnswers): UserSegments {
  const distances = ['up_to_5_km', 'up_to_10_km', 'up_to_21_km', '42_km_or_more'];
  const reached = distances.indexOf(estimated_distance);
  const races = [UserSegments.FIVE_K, UserSegments.TEN_K, UserSegments.TWENTY_ONE_K];
  if (goal === 'goal_run') return races[Math.min(reached + 1, 2)] ?? UserSegments.FIVE_K;
  if (goal === 'goal_pace') return races[Math.min(Math.max(reached, 0), 2)] ?? UserSegments.FIVE_K;
  return UserSegments.WEIGHT_LOSS;
}

/** Most people can run half of the distance that they think they can. The first run then shows more. */
const levelsByDistance: Partial<Record<string, number>> = {
  up_to_3_km: 3,
  up_to_5_km: 4,
  up_to_10_km: 8,
  up_to_21_km: 12,
  '42_km_or_more': 12,
};

function findFirstLevel({ estimated_distance = '' }: GeneralAnswers, group: TrainingPlanGroup) {
  const { min, max } = configData.training_plan_levels_per_group[group];
  return Math.max(min, Math.min(max, levelsByDistance[estimated_distance] ?? 1));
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
