import type { PathConfigMap } from '@react-navigation/native';
import { validators } from '@zuroruride/ru-duzav';
import { z } from 'zod';
import { ArticleSources } from '@/constants/knowledge';
import { MealTypes } from '@/constants/nutrition';
import { TrainingPlanGroup } from '@/constants/user';
import { isStack, Routes, routesIn, type Stacks } from './routes';

/** The screens that links open. One that isn't here can't be reached from outside. */
const openToLinks: ReadonlySet<Routes> = new Set([
  Routes.RunningTab,
  Routes.LearnTab,
  Routes.PlanTab,
  Routes.EatTab,
  Routes.MeTab,
  Routes.ArticleCategory,
  Routes.Article,
  Routes.WeightHistory,
  Routes.WorkoutHistory,
  Routes.WeightLog,
  Routes.Settings,
  Routes.Language,
  Routes.Units,
  Routes.Notifications,
  Routes.Permissions,
  Routes.ContactSupport,
  Routes.MyDetails,
  Routes.DeleteAccount,
  Routes.ChangeName,
  Routes.MyDevices,
  Routes.AppleWatch,
  Routes.Meal,
  Routes.ChangeMeal,
  Routes.FullPlan,
  Routes.PlanSelection,
  Routes.PlanSelectionDescription,
  Routes.MessageCenter,
  Routes.Landing,
  Routes.OTP,
]);

/** What lies beneath a screen that a link opens in the stack. */
const beneath: { readonly [Stack in Stacks]?: Routes } = {
  Client: Routes.HomeNavigator,
  Settings: Routes.Settings,
  Plan: Routes.FullPlan,
  Lead: Routes.Landing,
};

/** A screen's path is its name, below that of its stack. */
const pathOf: { readonly [Name in Routes]?: string } = { [Routes.Article]: 'Article/:articleId' };

function pathsIn(stack: Stacks): PathConfigMap<object> {
  const paths: PathConfigMap<Record<string, unknown>> = {};
  for (const { name } of routesIn(stack)) {
    const screens = isStack(name) ? pathsIn(name) : {};
    if (openToLinks.has(name)) paths[name] = pathOf[name] ?? name;
    else if (Object.keys(screens).length > 0) paths[name] = stackPaths(name, screens);
  }
  return paths;
}

const stackPaths = (name: Routes, screens: PathConfigMap<object>) => ({
  path: name,
  screens,
  ...(isStack(name) && beneath[name] && { initialRouteName: beneath[name] }),
});

export const linkPaths: { screens: PathConfigMap<object> } = {
  screens: {
    [Routes.ClientNavigator]: stackPaths(Routes.ClientNavigator, pathsIn(Routes.ClientNavigator)),
    [Routes.LeadNavigator]: stackPaths(Routes.LeadNavigator, pathsIn(Routes.LeadNavigator)),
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
  [Routes.WeightLog]: z.strictObject({ day: z.iso.date().optional() }),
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
