import { expect, it } from 'vitest';
import { formatMetersDistance, metersDistanceFromBig, metersDistanceToBig } from './distances';

it.each([
  [999.999, 'metric', '1000 m'],
  [1000, 'metric', '1 km'],
  [1234.567, 'metric', '1.23 km'],
  [1005, 'metric', '1.01 km'],
  [undefined, 'metric', '0 m'],
  [1608, 'imperial', '5276 ft'],
  [1609, 'imperial', '1 mi'],
  [undefined, 'imperial', '0 ft'],
] as const)('writes %s m in the %s system as %s', (metres, unitSystem, text) => {
  expect(formatMetersDistance(metres, unitSystem)).toBe(text);
});

it('writes a distance of 0 differently from one that was not measured', () => {
  expect([0, Number.NaN].map((metres) => metersDistanceFromBig(metres, undefined))).toEqual([
    '0 km',
    '0.0 km',
  ]);
  expect([metersDistanceToBig(1500, 'metric', 0), metersDistanceToBig(Number.NaN, 'metric')]).toEqual([
    '2',
    '0',
  ]);
});
