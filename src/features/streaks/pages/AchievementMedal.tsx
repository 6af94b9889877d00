import type { PaginatedPageProps } from '@/components';
import type { AchievementTrophyType } from '@/constants/streaks';
import { type TextKey, useText } from '@/locales';
import { TrophyPage } from './TrophyPage';

interface AchievementMedalProps extends PaginatedPageProps {
  type: AchievementTrophyType;
}

/** A medal that the last run has earned. */
export function AchievementMedal({ type, focused }: AchievementMedalProps) {
  const t = useText('streaks');
  const { title, text } = texts[type];
  return <TrophyPage type={type} focused={focused} title={t(title)} text={t(text)} />;
}

const texts: Record<AchievementTrophyType, { title: TextKey; text: TextKey }> = {
  '5k': { title: 'streaks:wellDone', text: 'streaks:fiveKMedalText' },
  '10k': { title: 'workoutsView:youDidIt', text: 'streaks:tenKMedaltext' },
  perfect_week: { title: 'streaks:perfectWeek', text: 'streaks:brilliantWork' },
};
