import type { UnknownAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import {
  IconDevices,
  IconFoodPreferences,
  IconHelpCenter,
  IconLanguage,
  IconLiveChat,
  IconNotifications,
  IconPermissions,
  IconRateTarvo,
  IconReportProblem,
  type IconSet,
  IconUnits,
  IconWorkoutDays,
} from '@/components';
import { config } from '@/config/config';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { type TextKey, type TextName, useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { subLocale } from '@/utils/urls';

/** A row of the settings, and what a press on it does. */
export interface SettingsRow {
  label: TextKey | TextName<'settings'>;
  icon: IconSet;
  route?: Routes;
  action?: UnknownAction;
  /** The analytics event of the press. */
  event?: string;
}

/**
 * The settings of the account. Rows without anything to set are left out: "Devices", for example, if there is no watch.
 */
export function useAccountSettings(): SettingsRow[] {
  const hasWatch = useSelector(selectors.appleWatch.isPaired);
  const hasWorkouts = useSelector(selectors.workoutsPlan.hasWorkouts);
  const hasMeals = useSelector(selectors.nutrition.hasMeals);
  const devices = { label: 'devices', icon: IconDevices, route: Routes.DevicesNavigator } as const;
  const workoutDays = {
    label: 'workoutDays',
    icon: IconWorkoutDays,
    action: actions.quiz.openQuiz(QuizTypes.WORKOUT_DAYS),
  } as const;
  const foodPreferences = {
    label: 'foodPreferences',
    icon: IconFoodPreferences,
    action: actions.quiz.openQuiz(QuizTypes.MEALS),
  } as const;
  return [
    { label: 'permissions', icon: IconPermissions, route: Routes.Permissions },
    ...(hasWatch ? [devices] : []),
    { label: 'notifications', icon: IconNotifications, route: Routes.Notifications },
    { label: 'language', icon: IconLanguage, route: Routes.Language },
    { label: 'units', icon: IconUnits, route: Routes.Units },
    ...(hasWorkouts ? [workoutDays] : []),
    ...(hasMeals ? [foodPreferences] : []),
  ];
}

/** The ways to contact support. */
export function useSupportSettings(): SettingsRow[] {
  const t = useText('settings');
  const reportProblem = {
    label: 'contactSupport:reportProblem',
    icon: IconLiveChat,
    event: AnalyticsEvents.SUPPORT_BUG,
  } as const;
  return [
    {
      label: 'contactSupport:askQuestion',
      icon: IconReportProblem,
      // In a build without a chat, an alert says that it can't be opened.
      ...(config.LIVE_CHAT ? { route: Routes.LiveChat } : { action: actions.network.openBrowser('') }),
      event: AnalyticsEvents.LIVE_CHAT,
    },
    ...(enabledFeatures.bugReporting ? [reportProblem] : []),
    {
      label: 'giveUsFeedback',
      icon: IconRateTarvo,
      action: actions.app.openEmail(config.SUPPORT_EMAIL, t('giveUsFeedback')),
      event: AnalyticsEvents.SUPPORT_GENERAL_FEEDBACK,
    },
  ];
}

export function useHelpCenterSettings(): SettingsRow[] {
  const language = useSelector(selectors.user.getLocale);
  return [
    {
      label: 'helpCenter',
      icon: IconHelpCenter,
      action: actions.network.openBrowser(subLocale(config.HELP_CENTER, language)),
      event: AnalyticsEvents.HELP_CENTER,
    },
  ];
}
