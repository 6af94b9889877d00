import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, race, type SagaGenerator, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { z } from 'zod';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { createCheck } from '@/utils/createCheck';
import { createDayTag } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';

const { fetchCategories, fetchTopReads } = actions.knowledge;

/** Keeps the lists of articles current. */
export function* knowledgeSaga() {
  yield* takeLeading(fetchCategories, untilSignedOut(handleFetchCategories));
  // `takeLatest`: only the last request knows which article was read last, and in which language.
  yield* takeLatest(fetchTopReads, untilSignedOut(handleFetchTopReads));
}

/**
 * Fetches the categories once a day, or at once if that is forced. If it is forced while a fetch is under way, the
 * fetch begins anew.
 */
function* handleFetchCategories({ payload: force }: ReturnType<typeof fetchCategories>): SagaGenerator<void> {
  const lastDay = yield* select(selectors.knowledge.getLastFetchDate);
  if (!force && lastDay === createDayTag()) return;
  // The lists count as out of date until this fetch has succeeded. If it fails, the next one isn't put off until
  // tomorrow.
  if (force) yield* put(actions.knowledge.setLastFetch());
  let isOutdated = true;
  while (isOutdated) {
    const { forced } = yield* race({ isDone: call(fetchAllCategories), forced: take(isForced) });
    isOutdated = forced !== undefined;
  }
}

const isForced = (action: UnknownAction) => fetchCategories.match(action) && action.payload;

function* fetchAllCategories(): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.knowledge());
  try {
    const { data: categories } = yield* call(Api.getArticlesCategories);
    handleApiError(categories, 'unexpected_knowledge');
    const filled = categories
      .filter(isCategory)
      .map((category) => ({ ...category, articles: category.articles.filter(isPreview) }))
      .filter(({ articles }) => articles.length > 0);
    yield* put(actions.knowledge.setCategories(filled.sort((a, b) => a.sort_index - b.sort_index)));
    yield* put(actions.knowledge.setLastFetch(createDayTag()));
    yield* put(fetchTopReads(false));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_knowledge', TarvoAlertTypes.UNASKED));
  } finally {
    yield* put(actions.ui.setOnSync.knowledge(false));
  }
}

function* handleFetchTopReads({ payload: showsSync }: ReturnType<typeof fetchTopReads>): SagaGenerator<void> {
  if (showsSync) yield* put(actions.ui.setOnSync.knowledge());
  try {
    const { data: articles } = yield* call(Api.getArticlesTopReads);
    handleApiError(articles, 'unexpected_knowledge');
    yield* put(actions.knowledge.setTopReads(articles.filter(isPreview)));
  } catch (error) {
    // Otherwise, nothing would be fetched again until tomorrow.
    yield* put(actions.knowledge.setLastFetch());
    yield* put(actions.ui.handleError(error, 'unexpected_knowledge', TarvoAlertTypes.UNASKED));
  } finally {
    yield* put(actions.ui.setOnSync.knowledge(false));
  }
}

/** What the screens need of a category, and below of an article. Without it, they can't show one, so it is left out. */
const isCategory = createCheck(() =>
  z.object({ name: z.string(), color: z.string().optional(), articles: z.array(z.unknown()) }),
);
const isPreview = createCheck(() =>
  z.object({ id: z.number(), title: z.string(), excerpt: z.string().optional() }),
);
