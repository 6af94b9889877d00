import { expect, it } from 'vitest';
import { getTredmillDataInputs, type TreadmillDataMetricTypes } from '@/constants/treadmillEntry';
import type { UnitSystems } from '@/constants/units';
import { findImpossibleFigures } from './findImpossibleFigures';
import {
  calculatePaceFromInputs,
  formatTreadmillInputValue,
  treadmillInputToRawMetric,
  validateTreadmillInputOnBlur,
} from './treadmillInputs';

it.each<[TreadmillDataMetricTypes, string[], UnitSystems, number]>([
  ['totalTime', ['1', '2', '3'], 'metric', 3723],
  ['totalTime', ['1', '', 'x'], 'metric', 3600],
  ['pace', ['6.00'], 'metric', 1000 / 360],
  ['pace', ['6.00'], 'imperial', 4.4704],
  ['pace', ['5.3'], 'metric', 1000 / 303],
  ['pace', ['0.00'], 'metric', 0],
  ['distance', ['5'], 'metric', 5000],
  ['distance', ['5'], 'imperial', 8046.72],
  ['elevation_gain', ['100'], 'imperial', 30.48],
  ['calories', ['350'], 'metric', 350],
])('reads %s %j (%s) as %s', (type, texts, units, value) => {
  expect(treadmillInputToRawMetric(type, texts, units)[type]).toBeCloseTo(value, 9);
});

it.each<[TreadmillDataMetricTypes, number | undefined, UnitSystems, string[]]>([
  ['totalTime', 3723, 'metric', ['01', '02', '03']],
  ['distance', 0, 'metric', ['0.00']],
  ['distance', 8046.72, 'imperial', ['5']],
  ['pace', 2.5, 'metric', ['6.40']],
  ['pace', 0, 'metric', ['0.00']],
  ['elevation_gain', 30.48, 'imperial', ['100']],
  ['calories', undefined, 'metric', ['0']],
])('opens the form for %s %s (%s) with %j', (type, value, units, texts) => {
  expect(formatTreadmillInputValue(type, value, units)).toEqual(texts);
});

it.each<[TreadmillDataMetricTypes, string, string, number?, UnitSystems?]>([
  ['pace', '-5,3', '5.03'],
  ['pace', '5.', '5.00'],
  ['pace', '5.345', '5.45'],
  ['pace', '1234', '12.34'],
  ['pace', '1299', '12.59'],
  ['pace', '530', '53.00'],
  ['pace', '', '0.00'],
  ['distance', '.5', '0.5'],
  ['distance', '1.2.3', '1.23'],
  ['distance', '1200', '999.99'],
  ['distance', '1200', '600', 0, 'imperial'],
  ['totalTime', '7', '07'],
  ['totalTime', '123', '23'],
  ['totalTime', '75', '59', 1],
  ['totalTime', '00', '0', 2],
  ['calories', '350', '350'],
])('tidies %s "%s" to "%s"', (type, typed, tidied, index = 0, units = 'metric') => {
  const inputs = getTredmillDataInputs(units).find((section) => section.type === type)?.inputs ?? [];
  const texts = inputs.map((_, place) => (place === index ? typed : ''));
  expect(validateTreadmillInputOnBlur(type, texts, inputs, index, units)).toBe(tidied);
});

it('finds the pace that follows from time and distance', () => {
  const values = { totalTime: ['0', '30', '00'], distance: ['5'] };
  expect(calculatePaceFromInputs(values, 'totalTime')).toBe('6.00');
  expect(calculatePaceFromInputs(values, 'calories')).toBeUndefined();
  expect(calculatePaceFromInputs({ ...values, distance: ['0.00'] }, 'distance')).toBeUndefined();
});

it.each([
  [{ totalTime: 1800, distance: 5000, pace: 2.8 }, []],
  [{ totalTime: 1800 }, []],
  [{ distance: 5000 }, ['totalTime']],
  [{ totalTime: 180, distance: 5000, pace: 1000 / 6 }, ['distance', 'pace']],
])('finds the impossible figures in %j', (figures, faults) => {
  expect(Object.keys(findImpossibleFigures(figures))).toEqual(faults);
});
