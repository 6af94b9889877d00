import { expect, it } from 'vitest';
import * as units from './units';

it.each([
  ['lb to kg, four decimals', units.lbToKg(150, 4), 68.0389],
  ['lb to kg, one decimal', units.lbToKg('150'), 68],
  ['kg to lb', units.kgToLb(70), 154.3],
  ['kg to lb, four decimals', units.kgToLb(70, 4), 154.3236],
  ['feet and inches', units.ftInToCm(5, 10), 177.8],
  ['feet alone', units.ftInToCm(5, null), 152.4],
  ['ml to oz: 8.45 is stored as slightly less, and rounded down', units.mlToOz(250), 8.4],
  ['glucose to mg/dL', units.glucoseToImperialUnits(5.5), 99],
  ['glucose to mmol/L', units.glucoseToMetricUnits(100), 5.556],
  ['a text that is no number gives 0', units.kgToLb('heavy'), 0],
  ['a missing amount gives 0', units.lbToKg(undefined), 0],
  ['toFixedFloat takes no texts', units.toFixedFloat('12.34'), 0],
])('%s', (_, converted, expected) => {
  expect(converted).toBe(expected);
});

it.each([
  [180, 5, 11],
  ['180', 5, 11],
  // Just below 6 feet is "5 feet 12".
  [182.6, 5, 12],
  ['tall', 0, 0],
  [null, 0, 0],
])('%s cm is %i ft %i in', (cm, feet, inches) => {
  expect(units.convertCmToFeetAndInches(cm)).toEqual({ feet, inches });
});

it('writes weights in whole pounds or kilograms', () => {
  const t = (key: string) => key.replace('units:', '');
  expect(units.prettyWeight(70.46, 'imperial', t)).toBe('155 lb');
  expect(units.prettyWeight(70.46, 'metric', t)).toBe('71 kg');
  expect(units.prettyWeight(-1, undefined, t)).toBe('0 kg');
});
