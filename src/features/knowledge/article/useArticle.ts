import { skipToken, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { QueryKeys } from '@/api/queryKeys';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';

const day = 24 * 60 * 60 * 1000;

/**
 * An article, which can be read again for a day, without internet too. Links bring ids as well: whatever is no number
 * is no article.
 */
export function useArticle(id: unknown) {
  const language = useSelector(selectors.user.getLocale);
  const { data, isLoading, refetch } = useQuery({
    queryKey: [QueryKeys.ARTICLE, id, language],
    queryFn: typeof id === 'number' && !Number.isNaN(id) ? () => fetchArticle(id) : skipToken,
    select: ({ data: article }) => article,
    staleTime: day,
    gcTime: day,
    meta: { isReported: true, fallback: 'unexpected_knowledge', alertType: TarvoAlertTypes.UNASKED },
  });
  return [data, isLoading, refetch] as const;
}

/** Reading an article can change which ones are read most. */
async function fetchArticle(id: number) {
  const reply = await answered(Api.getArticle(id));
  dispatch(actions.knowledge.fetchTopReads());
  return reply;
}
