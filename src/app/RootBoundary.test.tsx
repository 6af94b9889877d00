// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { restartApp } from '@/platform/restartApp';
import { RootBoundary } from './RootBoundary';

vi.mock('@/components', async () => (await import('../../test/plainKit')).plainKit());
vi.mock('@/components/images/AppIcon', () => ({ AppIcon: () => null }));
vi.mock('@/platform/restartApp', () => ({ restartApp: vi.fn() }));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const fault = new Error('A screen broke');

function Screen({ isBroken }: { isBroken: boolean }) {
  if (isBroken) throw fault;
  return null;
}

it.each([
  ['at once', 0, 1, 0],
  ['after a while', 60_000, 0, 1],
])('offers to start again when a screen breaks %s', async (_moment, time, failedStarts, goodStarts) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const report = vi.spyOn(Analytics, 'maybeReportException').mockReset();
  const onFailedStart = vi.fn(async () => {});
  const onGoodStart = vi.fn(async () => {});
  const page = document.createElement('div');
  const root = createRoot(page);
  const draw = (isBroken: boolean) =>
    act(async () =>
      root.render(
        <RootBoundary onFailedStart={onFailedStart} onGoodStart={onGoodStart}>
          <Screen isBroken={isBroken} />
        </RootBoundary>,
      ),
    );
  if (time > 0) await draw(false);
  await vi.advanceTimersByTimeAsync(time);
  await draw(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(report).toHaveBeenCalledExactlyOnceWith(fault);
  expect([onFailedStart.mock.calls.length, onGoodStart.mock.calls.length]).toEqual([
    failedStarts,
    goodStarts,
  ]);

  vi.mocked(restartApp).mockClear();
  await act(async () => page.querySelector('button')?.click());
  expect(restartApp).toHaveBeenCalledOnce();
});
