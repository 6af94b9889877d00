import type { ArticlePreview, KnowledgeCategory } from '@/records/knowledge';
import { addAlpha } from '@/utils/colors';
import { assetsAddress } from '../frame/assetsAddress';
import type { Topic } from '../frame/context';
import { Refusal } from '../frame/Refusal';
import type { Client } from '../session/clients';
import { signedInClient } from '../session/signedInClient';
import { articleSubjects, articles, categories } from './articles';

const topReadCount = 3;

/** Short articles on running and health. */
export const articleRoutes: Topic = (app, context) => {
  const reads = context.store.table<{ article_id: number }>('readArticles');

  app.get('/api/v2/tips/categories', (c) => {
    const previews = toPreviews(signedInClient(c, context), assetsAddress(c));
    return c.json(
      categories.map(({ subject, color, ...category }, index) => ({
        ...category,
        // The name of the category stands on this colour, as if drawn with a marker.
        color: addAlpha(color, 0.4),
        slug: category.name.replaceAll('_', '-'),
        photo: `${assetsAddress(c)}images/articles/${subject}.webp`,
        sort_index: index,
        articles: previews.filter(({ category_id }) => category_id === category.id),
      })) satisfies KnowledgeCategory[],
    );
  });

  app.get('/api/v2/tips/top-reads', (c) => {
    const client = signedInClient(c, context);
    const countReaders = (id: number) => reads.all().filter(({ article_id }) => article_id === id).length;
    return c.json(
      toPreviews(client, assetsAddress(c))
        .sort((a, b) => countReaders(b.id) - countReaders(a.id))
        .slice(0, topReadCount),
    );
  });

  app.get('/api/v2/tips/:id{[0-9]+}', (c) => {
    const client = signedInClient(c, context);
    const id = categories
      .flatMap((category) => category.articles)
      .find((one) => String(one) === c.req.param('id'));
    if (!id) throw new Refusal(404, 'There is no such article');
    reads.set(`${client.code}/${id}`, { article_id: id });
    const preview = toPreviews(client, assetsAddress(c)).find((one) => one.id === id);
    return c.json({ ...preview, content: articles[client.locale][id].content });
  });

  function toPreviews({ code, locale }: Client, assets: string): ArticlePreview[] {
    return categories.flatMap((category) =>
      category.articles.map((id) => ({
        id,
        title: articles[locale][id].title,
        excerpt: articles[locale][id].excerpt,
        category_id: category.id,
        photo: `${assets}images/articles/${articleSubjects[id]}.webp`,
        is_read: reads.get(`${code}/${id}`) !== undefined,
      })),
    );
  }
};
