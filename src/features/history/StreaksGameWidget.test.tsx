// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../test/drawScreen';
import { startStore } from '../../../test/startStore';
import { StreaksGameWidget } from './StreaksGameWidget';

vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('./useStreaksGame', () => ({
  useStreaksGame: () => [{ points: 3, end_date: '2027-03-01T00:00:00Z' }, false],
}));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

it('counts down the time to the draw while the screen is open', async () => {
  vi.useFakeTimers({
    now: new Date('2027-02-28T14:30:00Z'),
    toFake: ['Date', 'setInterval', 'clearInterval'],
  });
  const { page, leave } = await drawScreen(
    startStore(function* () {}),
    <StreaksGameWidget />,
  );
  expect(page.textContent).toContain('9 hours 30 minutes');
  await act(async () => vi.advanceTimersByTime(2 * 60_000));
  expect(page.textContent).toContain('9 hours 28 minutes');
  await leave();
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
});
