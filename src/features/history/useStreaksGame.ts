import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { QueryKeys } from '@/api/queryKeys';
import { useQueryFocus } from '@/api/useQueryFocus';
import { createCheck } from '@/utils/createCheck';

/** The latest prize game. If it can't be fetched, the last one stays, and people aren't told. */
export function useStreaksGame() {
  useQueryFocus();
  const { data, isLoading } = useQuery({
    queryKey: [QueryKeys.CLIENT_STREAKS_GAME],
    queryFn: Api.getClientGiftChallenges,
    select: ({ data: games }) => games.findLast(isGame),
    staleTime: 60_000,
    placeholderData: keepPreviousData,
  });
  return [data, isLoading] as const;
}

/** Only these can be drawn. */
const isGame = createCheck(() => z.object({ points: z.number(), prize: z.string().optional() }));
