import type { TarvoLanguages } from './languages';

export const Genders = { MALE: 'male', FEMALE: 'female' } as const;
export type Genders = (typeof Genders)[keyof typeof Genders];

/** What people see of their profile. Each value is the field's name, and the key of its text in "personalInfo". */
export const UserProfileDataTypes = {
  NAME: 'name',
  GENDER: 'gender',
  AGE: 'age',
  HEIGHT: 'height',
  WEIGHT: 'weight',
  TARGET_WEIGHT: 'target_weight',
} as const;
export type UserProfileDataTypes = (typeof UserProfileDataTypes)[keyof typeof UserProfileDataTypes];
/** The parts of the profile that are figures. People choose them on wheels. */
export type PickedProfileData = Exclude<UserProfileDataTypes, 'name' | 'gender'>;

/** The lowest and the highest value that the app accepts for a person, in years, cm or feet, kg or pounds. */
export const bodyLimits = {
  age: [14, 120],
  height: { metric: [120, 300], imperial: [3, 8] },
  weight: { metric: [40, 300], imperial: [88, 700] },
} as const;

/** The server's code for an e-mail address without an account. */
export const ERROR_USER_NOT_FOUND = 'AUTH_INIT_CLIENT_NOT_FOUND';
/** The server's code for an account whose questionnaire is still to be answered. */
export const ERROR_USER_NEEDS_QUIZ = 'NO_QUIZ_ANSWERS';

export const UserSegments = {
  WEIGHT_LOSS: 'weight-loss',
  FIVE_K: '5k',
  TEN_K: '10k',
  TWENTY_ONE_K: '21k',
} as const;
export type UserSegments = (typeof UserSegments)[keyof typeof UserSegments];

export const TrainingPlanGroup = {
  DEFAULT: 'default',
  BEGINNER: 'beginner',
  FIVE_K: '5k',
  TEN_K: '10k',
  TWENTY_ONE_K: '21k',
  FORTY_TWO_K: '42k',
} as const;
export type TrainingPlanGroup = (typeof TrainingPlanGroup)[keyof typeof TrainingPlanGroup];

const dateAndTime = 'MMMM dd • HH:mm';

/** Patterns for `formatWithLocale`, which puts day and month into the order of the language. */
export const lokalisedDateFormats: Record<TarvoLanguages, { dateAndTime: string; weekDay: string }> = {
  en: { dateAndTime, weekDay: 'EEEE, d' },
  de: { dateAndTime, weekDay: 'EEEE, do' },
  es: { dateAndTime, weekDay: 'EEEE d' },
  fr: { dateAndTime, weekDay: 'EEEE d' },
  it: { dateAndTime, weekDay: 'EEEE d' },
};
