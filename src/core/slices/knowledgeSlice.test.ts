import { expect, it } from 'vitest';
import type { ArticlePreview } from '@/records/knowledge';
import { KnowledgeSlice, knowledgeSelectors } from './knowledgeSlice';

const { markReadArticle, setCategories } = KnowledgeSlice.actions;

const article = (id: number, category_id: number): ArticlePreview => ({
  id,
  category_id,
  title: `Article ${id}`,
  is_read: false,
});

it.each([
  ['an article of a category', article(2, 1), [false, true]],
  ['an article whose category is not loaded', article(2, 7), [false, false]],
  ['an article that is no longer in its category', article(5, 1), [false, false]],
])('marks the right articles when somebody reads %s', (_which, read, expected) => {
  const categories = [
    {
      id: 1,
      name: 'motivation',
      slug: 'motivation',
      sort_index: 1,
      articles: [article(1, 1), article(2, 1)],
    },
  ];
  const knowledge = [setCategories(categories), markReadArticle(read)].reduce(
    KnowledgeSlice.reducer,
    KnowledgeSlice.getInitialState(),
  );
  const category = knowledgeSelectors.getCategoryById(1)({ knowledge });
  expect(category?.articles.map(({ is_read }) => is_read)).toEqual(expected);
});
