import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { MealTypes } from '@/constants/nutrition';
import * as quiz from '@/constants/quiz';
import { UnitSystems } from '@/constants/units';
import { Genders } from '@/constants/user';
import { WorkoutSectionTypes } from '@/constants/workout';
import { workoutPhotos } from '@/constants/workoutPhotos';
import { NotificationChannels } from '@/device/notifications/notificationChannels';
import { tabRoutes } from '@/navigation/tabRoutes';

/** Keys that screens put together from the app's own tables, where the type checker can't follow. */
export function keysBuiltFromTables(): string[] {
  const { REST, RUNNING, WARMUP, COOLDOWN } = WorkoutSectionTypes;
  const questionKeys = Object.entries(quiz).flatMap(([name, value]) =>
    name.endsWith('_QUESTION') && typeof value === 'string' ? [value] : [],
  );
  const channels = withPrefix('notifications:channel_', Object.values(NotificationChannels));
  const daysQuestion = quiz.WORKOUT_EDIT_QUIZ.data.questions.map(({ question }) => question);

  return [
    ...withPrefix('dates:weekDay', [0, 1, 2, 3, 4, 5, 6]),
    ...withPrefix('dates:month', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]),
    ...withPrefix('common:', ['info', 'success', 'warning', 'attention']),
    ...withPrefix('nutrition:', Object.values(MealTypes)),
    ...withPrefix('workoutsView:', [REST, RUNNING, WARMUP, COOLDOWN]),
    ...withPrefix('personalInfo:', Object.values(Genders)),
    ...withPrefix('settings:', Object.values(UnitSystems)),
    ...withPrefix('tabs:', tabRoutes),
    ...withPrefix('workoutTitles:', Object.keys(workoutPhotos)),
    ...channels.flatMap((channel) => [channel, `${channel}_description`]),
    ...withPrefix('quiz:explanation_', questionKeys),
    ...withPrefix('quiz:', [...Object.values(quiz.quizKeysToSelectionLabel), ...quiz.SpecialAnswers]),
    ...Object.values(Genders).flatMap((gender) =>
      withPrefix('quiz:', daysQuestion).map((key) => `${key}_${gender}`),
    ),
  ];
}

/** Full keys written out in the code, many of them in tables that hold them as plain strings. */
export function keysNamedInCode(folder: string, namespaces: readonly string[]): string[] {
  const fullKey = new RegExp(`['"\`]((?:${namespaces.join('|')}):\\w+)['"\`]`, 'g');
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
    .flatMap((file) => [...readFileSync(join(folder, file), 'utf8').matchAll(fullKey)])
    .flatMap(([, key]) => key ?? []);
}

function withPrefix(prefix: string, names: readonly (string | number)[]) {
  return names.map((name) => `${prefix}${name}`);
}
