import { startOfMonth } from 'date-fns';
import { afterEach, expect, it } from 'vitest';
import { getMonthGrid } from './getMonthGrid';

const home = process.env.TZ;
afterEach(() => {
  process.env.TZ = home;
});

const zones = [
  'Pacific/Kiritimati',
  'Europe/Berlin',
  'America/New_York',
  'Pacific/Pago_Pago',
  'Africa/Cairo',
];

/** In some of these months the clocks change, in Cairo at midnight. */
it.each(
  zones.flatMap((zone) =>
    [0, 2, 3, 9].flatMap((month) =>
      (['monday', 'sunday'] as const).map((start) => [zone, month, start] as const),
    ),
  ),
)('in %s, every day of month %i stands under its weekday, from %s on', (zone, month, weekStart) => {
  process.env.TZ = zone;
  const firstDay = startOfMonth(new Date(2026, month, 15, 12));
  const weeks = getMonthGrid(firstDay, weekStart);
  const order = weekStart === 'monday' ? [1, 2, 3, 4, 5, 6, 0] : [0, 1, 2, 3, 4, 5, 6];
  for (const week of weeks) expect(week.map((day) => day.getDay())).toEqual(order);
  const days = weeks.flat().filter((day) => day.getMonth() === month);
  const length = new Date(Date.UTC(2026, month + 1, 0)).getUTCDate();
  expect(days.map((day) => day.getDate())).toEqual(Array.from({ length }, (_, index) => index + 1));
});
