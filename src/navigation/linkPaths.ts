import type { PathConfigMap } from '@react-navigation/native';
import { validators } from '@zuroruride/ru-duzav';
import { z } from 'zod';
import { ArticleSources } from '@/constants/knowledge';
import { MealTypes } from '@/constants/nutrition';
import { TrainingPlanGroup } from '@/constants/user';
import { Routes } from './routes';

/*
 * The screens that links open, by the path of their names. A stack's `initialRouteName` lies beneath a screen that
 * a link opens in it. A screen that isn't here can't be reached from outside.
 */

const pathsOf = <Name extends Routes>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as Record<Name, Name>;

export const HomeNavigatorMap = {
  path: Routes.HomeNavigator,
  screens: pathsOf(Routes.RunningTab, Routes.LearnTab, Routes.PlanTab, Routes.EatTab, Routes.MeTab),
};

export const LearnNavigatorMap = {
  path: Routes.LearnNavigator,
  screens: { ...pathsOf(Routes.ArticleCategory), [Routes.Article]: 'Article/:articleId' },
};

export const MeNavigatorMap = {
  path: Routes.MeNavigator,
  screens: pathsOf(Routes.WeightHistory, Routes.WorkoutHistory, Routes.WeightLog),
};

export const UserNavigatorMap = {
  path: Routes.UserNavigator,
  screens: pathsOf(Routes.MyDetails, Routes.DeleteAccount, Routes.ChangeName),
};

export const DevicesNavigatorMap = {
  path: Routes.DevicesNavigator,
  screens: pathsOf(Routes.MyDevices, Routes.AppleWatch),
};

export const SettingsNavigatorMap = {
  path: Routes.SettingsNavigator,
  initialRouteName: Routes.Settings,
  screens: {
    ...pathsOf(
      Routes.Settings,
      Routes.Language,
      Routes.Units,
      Routes.Notifications,
      Routes.Permissions,
      Routes.ContactSupport,
    ),
    [Routes.UserNavigator]: UserNavigatorMap,
    [Routes.DevicesNavigator]: DevicesNavigatorMap,
  },
};

export const EatNavigatorMap = {
  path: Routes.EatNavigator,
  screens: pathsOf(Routes.Meal, Routes.ChangeMeal),
};

export const PlanNavigatorMap = {
  path: Routes.PlanNavigator,
  initialRouteName: Routes.FullPlan,
  screens: pathsOf(Routes.FullPlan, Routes.PlanSelection, Routes.PlanSelectionDescription),
};

export const ClientNavigatorMap = {
  path: Routes.ClientNavigator,
  initialRouteName: Routes.HomeNavigator,
  screens: {
    [Routes.HomeNavigator]: HomeNavigatorMap,
    [Routes.LearnNavigator]: LearnNavigatorMap,
    [Routes.MeNavigator]: MeNavigatorMap,
    [Routes.SettingsNavigator]: SettingsNavigatorMap,
    [Routes.EatNavigator]: EatNavigatorMap,
    [Routes.PlanNavigator]: PlanNavigatorMap,
    ...pathsOf(Routes.MessageCenter),
  },
};

export const LeadNavigatorMap = {
  path: Routes.LeadNavigator,
  initialRouteName: Routes.Landing,
  screens: pathsOf(Routes.Landing, Routes.OTP),
};

export const linkPaths: { screens: PathConfigMap<object> } = {
  screens: {
    [Routes.ClientNavigator]: ClientNavigatorMap,
    [Routes.LeadNavigator]: LeadNavigatorMap,
  },
};

const id = z.string().regex(/^[\w-]{1,64}$/);
const number = z
  .string()
  .regex(/^\d{1,15}$/)
  .transform(Number);
const flag = z.enum(['true', 'false']).transform((value) => value === 'true');

/** What a screen takes from a link. The others take nothing, and a link that gives more is none of ours. */
export const linkParameters: { readonly [name: string]: z.ZodObject | undefined } = {
  [Routes.ArticleCategory]: z.strictObject({ categoryId: number.optional() }),
  [Routes.Article]: z.strictObject({ articleId: number, source: z.enum(ArticleSources).optional() }),
  [Routes.Meal]: z.strictObject({ mealId: id.optional() }),
  [Routes.ChangeMeal]: z.strictObject({ mealId: id.optional(), type: z.enum(MealTypes).optional() }),
  [Routes.PlanSelectionDescription]: z.strictObject({
    trainingPlanGroup: z.enum(TrainingPlanGroup).optional(),
  }),
  [Routes.OTP]: z.strictObject({
    email: z.string().max(254).regex(validators.emailPattern).optional(),
    isRegistering: flag.optional(),
  }),
};
