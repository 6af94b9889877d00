import type { PaginatedPageProps } from '@/components';
import { useText } from '@/locales';
import { TrophyPage } from './TrophyPage';

/** A goal that was reached; without a goal, the first run itself. */
export function StreakReachedTrophy({ goal, focused }: PaginatedPageProps & { goal?: number }) {
  const t = useText('streaks');
  return (
    <TrophyPage
      type="streak"
      goal={goal}
      focused={focused}
      title={t('wellDone')}
      text={goal ? t('youSuccessfullyCompleted', { count: goal }) : t('congrantsCompletingFirstStreak')}
    />
  );
}
