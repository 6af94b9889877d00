import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { createRequestError } from '@/api/createRequestError';
import { actions } from '@/core/actions';
import type { KnowledgeCategory } from '@/records/knowledge';
import { startStore } from '../../../test/startStore';
import { knowledgeSaga } from './knowledgeSaga';

const { fetchCategories, markReadArticle } = actions.knowledge;

const article = { id: 7, category_id: 1, title: 'Shoes', is_read: false };
const category = (name: string, sort_index: number, articles = [article]) =>
  ({ id: 1, name, slug: name, sort_index, articles }) satisfies KnowledgeCategory;

let store: ReturnType<typeof startStore>;
/** The requests for the categories that still wait for their answer, the oldest first. */
let answers: ((categories: KnowledgeCategory[] | Error) => void)[];
const answer = async (categories: KnowledgeCategory[] | Error) => {
  answers.shift()?.(categories);
  await vi.advanceTimersByTimeAsync(0);
};
const names = () => store.getState().knowledge.categories?.map(({ name }) => name);

beforeEach(() => {
  vi.useFakeTimers();
  answers = [];
  const reply = <Body>(data: Body) => ({ data, status: 200 }) as never;
  vi.spyOn(Api, 'getArticlesTopReads').mockImplementation(async () => reply([article]));
  vi.spyOn(Api, 'getArticlesCategories').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answers.push((it) => (it instanceof Error ? reject(it) : resolve(reply(it))));
      }),
  );
  store = startStore(knowledgeSaga);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('fetches the categories once a day, and again after a failure, and leaves out empty ones', async () => {
  store.dispatch(fetchCategories());
  store.dispatch(fetchCategories());
  await answer(createRequestError('Busy', { responseStatus: 503 }));
  expect(answers).toHaveLength(0);
  expect(store.dispatchedOf(actions.ui.handleError)).toHaveLength(1);
  store.dispatch(fetchCategories());
  await answer([category('late', 2), category('empty', 0, []), category('early', 1)]);
  expect(names()).toEqual(['early', 'late']);
  expect(store.getState()).toMatchObject({
    knowledge: { topReads: [article] },
    ui: { onSync: { knowledge: { loading: false } } },
  });

  store.dispatch(fetchCategories());
  expect(answers).toHaveLength(0);
  vi.setSystemTime(Date.now() + 24 * 60 * 60_000);
  store.dispatch(fetchCategories());
  expect(answers).toHaveLength(1);
});

it('leaves out entries that are no articles', async () => {
  const odd = JSON.parse('[null, "Shoes", {}, { "id": 8, "title": { "id": 8 } }]');
  const reply = { status: 200, data: [...odd, article] } as never;
  vi.mocked(Api.getArticlesTopReads).mockResolvedValue(reply);
  store.dispatch(fetchCategories());
  await answer([...odd, category('odd', 1, odd), category('tips', 2, [...odd, article])]);
  expect(store.getState().knowledge).toMatchObject({
    categories: [category('tips', 2)],
    topReads: [article],
  });
});

it('fetches everything anew if the language changes during a fetch', async () => {
  store.dispatch(fetchCategories());
  store.dispatch(fetchCategories(true));
  await answer([category('English', 0)]);
  expect(names()).toBeUndefined();
  await answer([category('French', 0)]);
  expect(names()).toEqual(['French']);
  store.dispatch(markReadArticle(article));
  expect(store.getState().knowledge.categories?.[0]?.articles[0]?.is_read).toBe(true);
});

it('asks again on the same day when the fetch for a new language has failed', async () => {
  store.dispatch(fetchCategories());
  await answer([category('English', 0)]);
  store.dispatch(fetchCategories(true));
  await answer(createRequestError('Network Error'));
  expect(names()).toEqual(['English']);
  expect(store.getState().knowledge.lastCategoriesFetch).toBeUndefined();
  store.dispatch(fetchCategories());
  await answer([category('French', 0)]);
  expect(names()).toEqual(['French']);
  expect(store.getState().knowledge.lastCategoriesFetch).toBeDefined();
});

it('keeps nothing that comes after a sign-out', async () => {
  store.dispatch(fetchCategories());
  store.dispatch(actions.session.resetSession());
  await answer([category('Ann’s', 0)]);
  expect(store.getState().knowledge).toEqual({ rated: {} });
});
