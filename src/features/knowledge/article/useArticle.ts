import { skipToken, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { answered } from '@/api/answered';
import { createRequestError } from '@/api/createRequestError';
import { QueryKeys } from '@/api/queryKeys';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { createCheck } from '@/utils/createCheck';

const day = 24 * 60 * 60 * 1000;

/**
 * Loads an article. For a day, it can then be read again without internet. `id` may come from a link: if it is no
 * number, there is no such article.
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
  if (!isArticle(reply.data)) throw createRequestError('The answer holds no article');
  dispatch(actions.knowledge.fetchTopReads());
  return reply;
}

const isArticle = createCheck(() => {
  const text = z.string().nullish();
  return z.object({ title: text, content: text });
});
