import { expect, it } from 'vitest';
import { parseZones } from './parseZones';

it.each([
  ['100, 120, 140, 160, 180', [100, 120, 140, 160, 180]],
  ['100,120,x,140,160,180', [100, 120, 140, 160, 180]],
  ['100,120,140,160', undefined],
  ['100,120,140,160,0', undefined],
])('reads %s as %j', (text, zones) => {
  expect(parseZones(text)).toEqual(zones);
});
