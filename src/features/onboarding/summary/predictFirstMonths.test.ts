import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { predictFirstMonths } from './predictFirstMonths';

beforeEach(() => vi.useFakeTimers({ now: new Date('2026-03-02T10:00:00') }));
afterEach(() => void vi.useRealTimers());

const summary = { client_weight: 80.4, weight_loss_week_1: 1.2, by_when_date: '2026-09-12' };

it.each([
  [
    'in kilograms, rounded before it is multiplied',
    summary,
    'metric',
    { months: 6, startWeight: '80 kg', endWeight: '77 kg', loss: '3 kg', firstWeek: '1 kg' },
  ],
  [
    'in pounds',
    { ...summary, weight_loss_week_1: 0.9 },
    'imperial',
    { startWeight: '177 lb', endWeight: '171 lb', loss: '6 lb', firstWeek: '2 lb' },
  ],
  ['for somebody who is there already', { ...summary, by_when_date: '2026-03-02' }, 'metric', { months: 1 }],
  ['with a date that can’t be read', { ...summary, by_when_date: 'soon' }, 'metric', { months: 1 }],
  [
    'of a light person, who loses less than half a kilogram a week',
    { ...summary, client_weight: 55, weight_loss_week_1: 0.42, desired_weight_in_kg: 52 },
    'metric',
    { loss: '1.2 kg', endWeight: '53.8 kg', firstWeek: '0.4 kg' },
  ],
  [
    'that goes no further than the person wants',
    { ...summary, desired_weight_in_kg: 79 },
    'metric',
    { loss: '1 kg', endWeight: '79 kg', firstWeek: '1 kg' },
  ],
] as const)('the promise %s', (_, given, unitSystem, expected) => {
  expect(predictFirstMonths(given, unitSystem)).toMatchObject(expected);
});

it('nothing is promised to somebody who wants to keep their weight', () => {
  const content = { ...summary, weight_loss_week_1: 0, desired_weight_in_kg: 80.4 };
  expect(predictFirstMonths(content, 'metric')).toBeUndefined();
});
