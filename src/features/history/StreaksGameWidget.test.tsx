// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../test/drawScreen';
import { phoneApp } from '../../../test/phone/appState';
import { startStore } from '../../../test/startStore';
import { StreaksGameWidget } from './StreaksGameWidget';

vi.mock('@/components', async () => (await import('../../../test/plainKit')).plainKit());
vi.mock('./useStreaksGame', () => ({
  useStreaksGame: () => [{ points: 3, end_date: '2027-03-01T00:00:00Z' }, false],
}));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

it('shows the time to the draw anew when somebody comes back to the app', async () => {
  vi.useFakeTimers({ now: new Date('2027-02-28T14:30:00Z'), toFake: ['Date'] });
  const { page } = await drawScreen(
    startStore(function* () {}),
    <StreaksGameWidget />,
  );
  expect(page.textContent).toContain('9 hours 30 minutes');
  act(() => phoneApp.goTo('background'));
  vi.setSystemTime('2027-02-28T16:50:00Z');
  act(() => phoneApp.goTo('active'));
  expect(page.textContent).toContain('7 hours 10 minutes');
});
