import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { afterEach, vi } from 'vitest';
import type { startStore } from './startStore';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

// A timer of a screen that is still open would ring when the page is gone, and fail a test that has passed.
const open = new Set<() => Promise<void>>();
afterEach(async () => {
  for (const leave of open) await leave();
  open.clear();
});

/** Draws a screen, or a component that only calls a hook, with a store. Only works in tests that run in `happy-dom`. */
export async function drawScreen(store: ReturnType<typeof startStore>, screen: ReactNode) {
  const page = document.createElement('div');
  const root = createRoot(page);
  const draw = (next: ReactNode) => act(async () => root.render(<Provider store={store}>{next}</Provider>));
  const leave = () => act(async () => root.unmount());
  open.add(leave);
  await draw(screen);
  const find = (title: string) => page.querySelector<HTMLButtonElement>(`[title="${title}"]`);
  return {
    page,
    /** Draws the screen again, or another one. Always pass a new element: React doesn't draw the same one twice. */
    draw,
    find,
    press: (title: string) => act(async () => find(title)?.click()),
    leave,
  };
}
