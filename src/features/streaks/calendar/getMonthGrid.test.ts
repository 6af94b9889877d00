import { startOfMonth } from 'date-fns';
import { afterEach, expect, it } from 'vitest';
import { getMonthGrid } from './getMonthGrid';

const home = process.env.TZ;
afterEach(() => {
  process.env.TZ = home;
});

it.each(['Pacific/Kiritimati', 'Europe/Berlin', 'America/New_York', 'Africa/Cairo'])(
  'in %s every day stands under its weekday, also when the clocks change',
  (zone) => {
    process.env.TZ = zone;
    for (let month = 0; month < 12; month++) {
      const length = new Date(Date.UTC(2026, month + 1, 0)).getUTCDate();
      const days = Array.from({ length }, (_, index) => index + 1);
      for (const [weekStart, order] of [
        ['monday', [1, 2, 3, 4, 5, 6, 0]],
        ['sunday', [0, 1, 2, 3, 4, 5, 6]],
      ] as const) {
        const weeks = getMonthGrid(startOfMonth(new Date(2026, month, 15)), weekStart);
        for (const week of weeks) expect(week.map((day) => day.getDay())).toEqual(order);
        const own = weeks.flat().filter((day) => day.getMonth() === month);
        expect(own.map((day) => day.getDate())).toEqual(days);
      }
    }
  },
);
