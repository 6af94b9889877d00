import { t } from '@/locales';
import type { AchievementItem } from '@/records/streaks';

/** What an achievement is called in a list and in its sheet, and what it was given for. */
export function getAchievementTexts({ key, metadata }: AchievementItem) {
  const goal = metadata?.streak_goal;
  const twice = (title: string, body: string) => ({ title, sheetTitle: title, body });
  switch (key) {
    case '5k':
      return twice(t('streaks:fiveK'), t('streaks:crushing5k'));
    case '10k':
      return twice(t('streaks:tenK'), t('streaks:smashing10k'));
    case 'perfect_week':
      return {
        title: t('streaks:perfect_week'),
        sheetTitle: t('streaks:perfectWeek'),
        body: t('streaks:completingAllWorkouts'),
      };
    default:
      return goal && key !== 'first_run'
        ? twice(t('streaks:nRunStreak', { count: goal }), t('streaks:youHaveEarnedThisFor', { count: goal }))
        : twice(t('firstRun:firstRun'), t('streaks:youHaveEarnedThisForFR'));
  }
}
