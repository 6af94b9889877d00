import type { ArticlePreview, KnowledgeCategory } from '@/records/knowledge';
import { assetsAddress } from '../frame/assetsAddress';
import type { Topic } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import { signedInClient } from '../session/signedInClient';
import { categories } from './articles';

const TOP_READS = 3;

/** Short articles on running and health, in English only. */
export const articleRoutes: Topic = (app, context) => {
  const reads = context.store.table<{ article_id: number }>('readArticles');

  app.get('/api/v2/tips/categories', (c) => {
    const { code } = signedInClient(c, context);
    return c.json(
      categories.map(({ articles, ...category }, index) => ({
        ...category,
        slug: category.name.replaceAll('_', '-'),
        photo: `${assetsAddress(c)}images/articles/${category.name}.webp`,
        sort_index: index,
        articles: toPreviews(code, assetsAddress(c)).filter(({ category_id }) => category_id === category.id),
      })) satisfies KnowledgeCategory[],
    );
  });

  app.get('/api/v2/tips/top-reads', (c) => {
    const { code } = signedInClient(c, context);
    const countReaders = (id: number) => reads.all().filter(({ article_id }) => article_id === id).length;
    return c.json(
      toPreviews(code, assetsAddress(c))
        .sort((a, b) => countReaders(b.id) - countReaders(a.id))
        .slice(0, TOP_READS),
    );
  });

  app.get('/api/v2/tips/:id{[0-9]+}', (c) => {
    const { code } = signedInClient(c, context);
    const id = Number(c.req.param('id'));
    const article = categories.flatMap(({ articles }) => articles).find((one) => one.id === id);
    if (!article) throw new Refusal(404, 'There is no such article');
    reads.set(`${code}/${id}`, { article_id: id });
    const preview = toPreviews(code, assetsAddress(c)).find((one) => one.id === id);
    return c.json({ ...preview, content: article.content });
  });

  function toPreviews(code: string, assets: string): ArticlePreview[] {
    return categories.flatMap((category) =>
      category.articles.map(({ content, ...article }) => ({
        ...article,
        category_id: category.id,
        photo: `${assets}images/articles/${article.id}.webp`,
        is_read: reads.get(`${code}/${article.id}`) !== undefined,
      })),
    );
  }
};
