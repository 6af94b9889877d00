import type { PathConfigMap } from '@react-navigation/native';
import { isStack, Routes, routesIn, type Stacks } from './routes';

/** The screens that links can open. No other screen can be reached from outside the app. */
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

/** The screen beneath the one that a link has opened in the stack: Back leads there. */
const beneath: { readonly [Stack in Stacks]?: Routes } = {
  Client: Routes.HomeNavigator,
  Settings: Routes.Settings,
  Plan: Routes.FullPlan,
  Lead: Routes.Landing,
};

/** The last part of a screen's path, where that isn't just its name. */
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
