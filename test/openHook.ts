import { configureStore } from '@reduxjs/toolkit';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { afterEach, vi } from 'vitest';
import { Api } from '@/api/Api';
import { queryClient } from '@/api/queryClient';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';

/* For tests of hooks on server data: a store without workflows, and screens that only call the hook. */

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

export const store = dispatchService.register(
  configureStore({ reducer: reducers, middleware: (defaults) => defaults({ serializableCheck: false }) }),
);

/** Lets this function of `Api` return the answer, until the test is over. */
export function serve<Name extends keyof typeof Api>(name: Name, answer: () => unknown) {
  const served = vi.spyOn(Api, name) as unknown as ReturnType<typeof vi.fn>;
  return served.mockImplementation(async () => ({ status: 200, data: answer() }));
}

const screens: { unmount: () => void }[] = [];
afterEach(() => {
  act(() => {
    for (const screen of screens.splice(0)) screen.unmount();
  });
  queryClient.clear();
  vi.restoreAllMocks();
});

function Screen({ draw }: { draw: () => void }) {
  draw();
  return null;
}

/** Opens a screen that calls the hook. `current` is what the hook returned last. */
export function openHook<Result>(hook: () => Result) {
  const result = { current: undefined as Result, redraw: () => {} };
  const draw = () => {
    result.current = hook();
  };
  const root = createRoot(document.createElement('div'));
  result.redraw = () => {
    const screen = createElement(
      QueryClientProvider,
      { client: queryClient },
      createElement(Screen, { draw }),
    );
    // biome-ignore lint/correctness/noChildrenProp: the type of this provider asks for it
    root.render(createElement(Provider, { store, children: screen }));
  };
  act(result.redraw);
  screens.push(root);
  return result;
}

export const until = (check: () => void) => act(() => vi.waitFor(check, 3000));
