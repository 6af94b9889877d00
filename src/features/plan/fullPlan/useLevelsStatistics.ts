import { useQuery } from '@tanstack/react-query';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { QueryKeys } from '@/api/queryKeys';
import { readLevelStatistics } from '../readLevelStatistics';

/** The statistics of all levels, by the level's number, and whether they are still being fetched. */
export function useLevelsStatistics() {
  const { data, isLoading } = useQuery({
    queryKey: [QueryKeys.LEVEL_STATISTICS],
    queryFn: () => answered(Api.getLevelsStatistics()),
    select: ({ data: body }) => readLevelStatistics(body.data),
    meta: { isReported: true, fallback: 'unexpected_level_statistics' },
  });
  return [data, isLoading] as const;
}
