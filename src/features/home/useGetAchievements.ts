import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { QueryKeys } from '@/api/queryKeys';
import { MedalType } from '@/constants/streaks';
import { selectors } from '@/core/selectors';
import type { AchievementItem } from '@/records/streaks';
import { isAchievementSupported } from '@/utils/isAchievementSupported';

/** The achievements that this version of the app can show. */
export function useGetAchievements() {
  const { data } = useQuery({
    queryKey: [QueryKeys.ACHIEVEMENTS],
    queryFn: Api.getAchievements,
    select: ({ data: achievements }) => achievements.filter(canBeShown),
    enabled: useSelector(selectors.user.isFirstRunCompleted),
    refetchOnMount: 'always',
    meta: { isReported: true, fallback: 'unexpected_trophies' },
  });
  return data;
}

const canBeShown = ({ achievement_type, key }: AchievementItem) =>
  achievement_type === MedalType.STREAK || isAchievementSupported(key);
