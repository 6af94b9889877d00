import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { QueryKeys } from '@/api/queryKeys';
import { TarvoAlertTypes } from '@/constants/alerts';
import { MedalType } from '@/constants/streaks';
import { selectors } from '@/core/selectors';
import type { AchievementItem } from '@/records/streaks';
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

const canBeShown = ({ achievement_type, key }: AchievementItem) =>
  achievement_type === MedalType.STREAK || isAchievementSupported(key);
