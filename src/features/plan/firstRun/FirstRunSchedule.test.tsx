// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest';
import { calendarSaga } from '@/device/calendar/calendarSaga';
import { drawScreen } from '../../../../test/drawScreen';
import { phoneCalendar } from '../../../../test/phone/calendar';
import { phonePermissions } from '../../../../test/phone/permissions';
import { startStore } from '../../../../test/startStore';
import { FirstRunSchedule } from './FirstRunSchedule';

vi.mock('@/components', async () =>
  (await import('../../../../test/plainKit')).plainKit({ Badge: ({ label }: { label: string }) => label }),
);
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

it('puts the first run into the phone’s calendar, and then shows the day that was chosen there', async () => {
  // In Tokyo, the chosen time is already on the next day.
  vi.stubEnv('TZ', 'Asia/Tokyo');
  vi.useFakeTimers({ now: new Date('2024-04-30T08:00:00Z'), toFake: ['Date'] });
  phonePermissions.answers = { calendar: 'granted' };
  const { page, press } = await drawScreen(startStore(calendarSaga), <FirstRunSchedule />);
  await press('Schedule for later');
  await expect.poll(() => page.textContent).toBe('Scheduled for May 3, 2024');
  expect(phoneCalendar.events).toMatchObject([
    { title: 'Go for your first run with Tarvo', startDate: '2024-05-02T17:00:00.000Z' },
  ]);
});

it('has no button where there is no calendar, as in a browser', async () => {
  const store = startStore(function* () {}, { permissions: { statuses: { calendar: 'unavailable' } } });
  const { page } = await drawScreen(store, <FirstRunSchedule />);
  expect(page.innerHTML).toBe('');
});
