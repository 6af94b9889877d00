import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { Api } from '@/api/Api';
import { QueryKeys } from '@/api/queryKeys';
import { useQueryFocus } from '@/api/useQueryFocus';

/** The latest prize game. Where it can't be fetched, nothing is said: the last one stays. */
export function useStreaksGame() {
  useQueryFocus();
  const { data, isLoading } = useQuery({
    queryKey: [QueryKeys.CLIENT_STREAKS_GAME],
    queryFn: Api.getClientGiftChallenges,
    select: ({ data: games }) => games.at(-1),
    staleTime: 60_000,
    placeholderData: keepPreviousData,
  });
  return [data, isLoading] as const;
}
