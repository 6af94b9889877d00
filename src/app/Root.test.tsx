// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, expect, it, vi } from 'vitest';
import { restartApp } from '@/platform/restartApp';

const { frame } = vi.hoisted(() => ({ frame: { hadWindow: (): boolean => true } }));
vi.mock('@/platform/frame', () => frame);
vi.mock('@/platform/restartApp', () => ({ restartApp: vi.fn() }));
vi.mock('./App', () => ({ App: () => 'Tarvo' }));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

afterEach(() => void vi.useRealTimers());

it.each([
  ['a start that the system made by itself, once somebody opens the app', false, 3_600_000, ''],
  ['no ordinary start', true, 3_600_000, 'Tarvo'],
  ['not even one whose window was late', false, 300, 'Tarvo'],
])('begins anew after %s', async (_, hadWindow, wait, shown) => {
  vi.useFakeTimers();
  vi.resetModules();
  vi.mocked(restartApp).mockClear();
  frame.hadWindow = () => hadWindow;
  const { Root } = await import('./Root');
  vi.setSystemTime(Date.now() + wait);
  const page = document.createElement('div');
  await act(async () => createRoot(page).render(<Root />));
  expect(page.textContent).toBe(shown);
  expect(restartApp).toHaveBeenCalledTimes(shown ? 0 : 1);
});

it('begins anew once, when an app that was drawn where nobody saw it comes to the front', async () => {
  vi.useFakeTimers();
  vi.resetModules();
  vi.mocked(restartApp).mockClear();
  frame.hadWindow = () => false;
  const { phoneApp } = await import('../../test/phone/appState');
  phoneApp.goTo('background');
  const { Root } = await import('./Root');
  const page = document.createElement('div');
  await act(async () => createRoot(page).render(<Root />));
  expect(page.textContent).toBe('Tarvo');

  vi.setSystemTime(Date.now() + 3_600_000);
  for (const state of ['inactive', 'active'] as const) await act(async () => phoneApp.goTo(state));
  expect(restartApp).toHaveBeenCalledOnce();
});

it('begins anew in a second window, once that is in front', async () => {
  vi.useFakeTimers();
  vi.resetModules();
  vi.mocked(restartApp).mockClear();
  frame.hadWindow = () => true;
  const { phoneApp } = await import('../../test/phone/appState');
  phoneApp.goTo('active');
  const { Root } = await import('./Root');
  const first = createRoot(document.createElement('div'));
  await act(async () => first.render(<Root />));
  for (const state of ['background', 'active'] as const) await act(async () => phoneApp.goTo(state));
  phoneApp.goTo('background');
  await act(async () => first.unmount());

  const page = document.createElement('div');
  await act(async () => createRoot(page).render(<Root />));
  expect([page.textContent, vi.mocked(restartApp).mock.calls.length]).toEqual(['', 0]);
  for (const state of ['inactive', 'active'] as const) await act(async () => phoneApp.goTo(state));
  expect(restartApp).toHaveBeenCalledOnce();
});
