import { expect, it } from 'vitest';
import { phoneLocale } from '../../test/phone/deviceLocale';
import * as units from './unitConversion';

it.each([
  ['lb', 70, 154],
  ['ft', 170, { feet: 5, inches: 7 }],
  ['ft', 182.8, { feet: 6, inches: 0 }],
  ['kg', 70.4, 70.4],
  [undefined, 70, 70],
  ['lb', undefined, undefined],
] as const)('shows a stored value in %s: %s as %j', (unit, stored, shown) => {
  expect(units.convertFromMetric(unit, stored)).toEqual(shown);
});

it.each([
  ['kg', 154, 70],
  ['kg', '154', 70],
  ['cm', { feet: 5, inches: 7 }, 170],
  ['cm', 170, 0],
  ['lb', 154.4, 154],
] as const)('switches to %s: %j becomes %i', (unit, shown, switched) => {
  expect(units.convertToMetric(unit, shown)).toBe(switched);
});

it.each([
  ['lb', 154, 69.8532],
  ['lb', '154', 69.8532],
  ['lb', undefined, undefined],
  ['ft', { feet: 5, inches: 7 }, 170.18],
  ['ft', 5, 0],
  ['kg', 70.25, 70.25],
  ['kg', '70.25', 70.25],
  ['kg', 'heavy', 0],
] as const)('stores %s: %j as %s', (unit, shown, stored) => {
  expect(units.convertToMetricFromOldUnits(unit, shown)).toBe(stored);
});

it.each([
  [units.formatMetricWeight(70, 'metric'), '70 kg'],
  [units.formatMetricWeight(70, 'imperial'), '154 lb'],
  [units.formatMetricWeight(70.25, 'metric', 1), '70.3 kg'],
  [units.formatMetricWeight(undefined, 'metric'), '0 kg'],
  [units.formatMetricHeight(170, 'imperial'), '5′7″'],
  [units.formatMetricHeight(182, 'imperial'), '6′0″'],
  [units.formatMetricHeight(172.72, 'metric'), '173 cm'],
  [units.appendWeightUnitSystem('', 'imperial'), '0 lb'],
])('writes %s', (text, expected) => {
  expect(text).toBe(expected);
});

it.each([
  [40, 'metric', true],
  [300, 'metric', true],
  [39.9, 'metric', false],
  [88, 'imperial', true],
  [700, 'imperial', true],
  [701, 'imperial', false],
] as const)('takes %s for a weight (%s): %s', (weight, unitSystem, expected) => {
  expect(units.isValidWeight(weight, unitSystem)).toBe(expected);
});

it('counts an amount of food that is no number as 0', () => {
  expect(units.ozToG('some')).toBe(0);
  expect(Math.round(units.ozToG('2'))).toBe(57);
});

it('takes the units from the settings of the phone', () => {
  phoneLocale.isMetric = false;
  expect(units.getDeviceUnitSystem()).toBe('imperial');
  phoneLocale.isMetric = true;
  expect(units.getDeviceUnitSystem()).toBe('metric');
});
