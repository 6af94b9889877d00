import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { QueryKeys } from '@/api/queryKeys';
import { TarvoAlertTypes } from '@/constants/alerts';
import { MedalType } from '@/constants/streaks';
import { selectors } from '@/core/selectors';
import type { AchievementItem } from '@/records/streaks';
import { createCheck } from '@/utils/createCheck';
import { isAchievementSupported } from '@/utils/isAchievementSupported';

/** The achievements that this version of the app can show. Before the first run there are none. */
export function useGetAchievements(isNeeded = true) {
  const canHaveSome = useSelector(selectors.user.isFirstRunCompleted);
  const { data, isLoading, refetch } = useQuery({
    queryKey: [QueryKeys.ACHIEVEMENTS],
    queryFn: Api.getAchievements,
    select: ({ data: achievements }) => achievements.filter(canBeShown),
    enabled: isNeeded && canHaveSome,
    refetchOnMount: 'always',
    meta: { isReported: true, fallback: 'unexpected_trophies', alertType: TarvoAlertTypes.UNASKED },
  });
  return [canHaveSome ? data : none, isLoading, refetch] as const;
}

const none: AchievementItem[] = [];

/** What the screens need of a trophy. Without it, one can't be shown, so it is left out. */
const isTrophy = createCheck(() =>
  z.object({
    key: z.string(),
    // If a trophy has no metadata, the server sends an empty list.
    metadata: z.union([z.object({ streak_goal: z.number().optional() }), z.tuple([])]).optional(),
  }),
);

const canBeShown = (achievement: AchievementItem) =>
  isTrophy(achievement) &&
  (achievement.achievement_type === MedalType.STREAK || isAchievementSupported(achievement.key));
