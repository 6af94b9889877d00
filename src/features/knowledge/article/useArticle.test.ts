// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { createRequestError } from '@/api/createRequestError';
import { openHook, serve, until } from '../../../../test/openHook';
import { useArticle } from './useArticle';

it.each([
  ['is too busy', createRequestError('Busy', { responseStatus: 503 }), 4],
  ['is out of reach', createRequestError('Network Error'), 4],
  ['lets the time run out', createRequestError('timeout of 30000ms exceeded'), 1],
  ['has no such article', createRequestError('Unknown', { responseStatus: 404 }), 1],
])('a server that %s keeps nobody waiting for long', async (_, error, requests) => {
  const served = serve('getArticle', () => {
    throw error;
  });
  const screen = openHook(() => useArticle(1));
  expect(screen.current[1]).toBe(true);
  await until(() => expect(screen.current[1]).toBe(false));
  expect(served).toHaveBeenCalledTimes(requests);
});

it('an article whose title is no text is left out', async () => {
  serve('getArticle', () => ({ id: 1, title: { id: 7 }, content: '<p>Run slowly.</p>' }));
  const screen = openHook(() => useArticle(1));
  await until(() => expect(screen.current.slice(0, 2)).toEqual([undefined, false]));
});
