import type { Api } from './Api';

/**
 * What a reply got wrong costs itself alone. The server writes null where it has nothing to say, and the app's records
 * leave such a field out; so they do with a record in the place of a figure or text, which no screen could show. The
 * body's own nulls stay, as lists keep their places: there they can be an answer.
 */
export function cleanReply(body: unknown) {
  clean(body, true);
}

function clean(value: unknown, isBody = false) {
  if (typeof value !== 'object' || value === null) return;
  for (const [field, inner] of Object.entries(value)) {
    const isOdd = inner === null ? !isBody : typeof inner === 'object' && !canHoldMore(field);
    if (isOdd && !Array.isArray(value)) Reflect.deleteProperty(value, field);
    else clean(inner);
  }
}

/** Levels and questionnaires are listed by their numbers. */
const canHoldMore = (field: string) => Object.hasOwn(holders, field) || /^\d+$/.test(field);

type Single = string | number | boolean | null | undefined;

/** The names of all fields, however deep, that hold a record or a list. */
type HolderIn<Value> = Value extends Single
  ? never
  : Value extends readonly (infer Item)[]
    ? HolderIn<Item>
    : {
        [Field in keyof Value]-?:
          | (string extends Field ? never : Value[Field] extends Single ? never : Field)
          | HolderIn<Value[Field]>;
      }[keyof Value];

type Replies = {
  [Name in keyof typeof Api]: Awaited<ReturnType<(typeof Api)[Name]>>['data'];
}[keyof typeof Api];

/** Another one does not compile until it stands here, too. */
const holders: Record<HolderIn<Replies> & string, true> = {
  '10k': true,
  '21k': true,
  '42k': true,
  '5k': true,
  achievements: true,
  action: true,
  ageRange: true,
  articles: true,
  attributes: true,
  audioUrls: true,
  beginner: true,
  categories: true,
  cooldown: true,
  data: true,
  days: true,
  default: true,
  exercises: true,
  image: true,
  ingredients: true,
  lowest_calorie_intake: true,
  measures: true,
  metadata: true,
  milestones: true,
  muscles: true,
  optimal_calorie_intake: true,
  options_text: true,
  photo: true,
  photo_webp: true,
  plan: true,
  points: true,
  questions: true,
  rescheduled_days: true,
  results: true,
  runs: true,
  segment_to_training_plan_group_map: true,
  segments: true,
  specialAudioGuide: true,
  splits: true,
  thumbnail: true,
  tips: true,
  training_plan_groups: true,
  training_plan_levels_per_group: true,
  triggers: true,
  video: true,
  warm_up: true,
  weeks: true,
  workout: true,
  workout_days: true,
  workout_status: true,
  workouts: true,
};
