// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { Gate } from './Gate';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

it.each([
  ['is there', () => Promise.resolve()],
  ['has failed', () => Promise.reject(new Error('No storage'))],
])('opens when what it waits for %s, and not before', async (_outcome, wait) => {
  const page = document.createElement('div');
  const root = createRoot(page);
  const opensAfter = wait();
  act(() => root.render(<Gate opensAfter={opensAfter}>{<hr />}</Gate>));
  expect(page.children).toHaveLength(0);
  await act(async () => {});
  expect(page.children).toHaveLength(1);
});
