import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, race, type SagaGenerator, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { Routes } from '@/navigation/routes';
import { createDayTag } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';

const { fetchCategories, fetchTopReads } = actions.knowledge;

/** Keeps the lists of articles current. */
export function* knowledgeSaga() {
  yield* takeLeading(fetchCategories, untilSignedOut(handleFetchCategories));
  // The later request knows of the last article that was read, and of a new language.
  yield* takeLatest(fetchTopReads, untilSignedOut(handleFetchTopReads));
  yield* takeLatest(actions.network.setConnected, fetchMissing);
}

/** Somebody may be looking at a page without articles, or with titles in the language that they have left. */
function* fetchMissing({ payload: isConnected }: ReturnType<typeof actions.network.setConnected>) {
  const isMissing = (yield* select(selectors.knowledge.getLastFetchDate)) === undefined;
  if (isConnected && isMissing) yield* put(actions.app.refreshHome([Routes.LearnTab]));
}

/** Once a day is enough, unless it is forced. What is forced while a fetch is under way begins it anew. */
function* handleFetchCategories({ payload: force }: ReturnType<typeof fetchCategories>): SagaGenerator<void> {
  const lastDay = yield* select(selectors.knowledge.getLastFetchDate);
  if (!force && lastDay === createDayTag()) return;
  // What is held stays out of date if this fetch fails.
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
    const filled = categories.filter(({ articles }) => articles?.length > 0);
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
    // The list is the server's own, gaps included.
    yield* put(actions.knowledge.setTopReads(articles.filter((article) => article)));
  } catch (error) {
    // Else the next day would be the first to ask again.
    yield* put(actions.knowledge.setLastFetch());
    yield* put(actions.ui.handleError(error, 'unexpected_knowledge', TarvoAlertTypes.UNASKED));
  } finally {
    yield* put(actions.ui.setOnSync.knowledge(false));
  }
}
