import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { StackNavigator } from './StackNavigator';

/** Its pages come after a run and lead on by themselves: nobody goes back in them. */
export function StreakNavigator() {
  useBackHandler(Routes.StreaksNavigator);
  return <StackNavigator stack="Streaks" />;
}
