import { afterAll, beforeAll, expect, it } from 'vitest';
import type { ArticleDetail, ArticlePreview, KnowledgeCategory } from '@/records/knowledge';
import { startBackend } from '../testing/startBackend';
import { startPerson } from '../testing/startPerson';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

it('an article that somebody has opened is marked as read for them alone, and becomes a top read', async () => {
  const [ann, eve] = [await startPerson(backend), await startPerson(backend, {}, 'eve@example.org')];
  const getTopReads = () => ann.get<ArticlePreview[]>('/api/v2/tips/top-reads');
  const last = (await ann.get<KnowledgeCategory[]>('/api/v2/tips/categories')).at(-1)?.articles.at(-1);
  expect((await getTopReads()).map(({ id }) => id)).not.toContain(last?.id);
  const article = await ann.get<ArticleDetail>(`/api/v2/tips/${last?.id}`);
  expect(article).toEqual({ ...last, is_read: true, content: expect.stringMatching(/^<p>/) });
  expect((await getTopReads())[0]).toMatchObject({ id: last?.id, is_read: true });
  expect((await eve.get<ArticlePreview[]>('/api/v2/tips/top-reads'))[0]).toMatchObject({ is_read: false });
  expect(await ann.ask('GET', '/api/v2/tips/999')).toMatchObject({ status: 404 });

  await ann.ask('POST', '/api/client/language', { language: 'de' });
  expect(await ann.get('/api/v2/tips/3')).toMatchObject({ title: 'Schuhe, die passen' });
});
