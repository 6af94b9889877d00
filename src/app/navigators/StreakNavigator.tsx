import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { StackNavigator } from './StackNavigator';

/** The pages of the streak follow each other after a run. The back button does nothing there. */
export function StreakNavigator() {
  useBackHandler(Routes.StreaksNavigator);
  return <StackNavigator stack="Streaks" />;
}
