import { expect, it } from 'vitest';
import { calculateFooters, calculateHeaders, calculateNavHeight } from './systemBars';

const iPhone = { isIOS: true, hasNotch: true, model: 'iPhone 13', statusBarHeight: 47, navHeight: 14.4 };
const android = { isIOS: false, hasNotch: true, model: 'Pixel', statusBarHeight: 24, navHeight: 28.8 };

it.each([
  ['iPhone 14 Pro Max', { ...iPhone, model: 'iPhone 14 Pro Max' }, [58, 54], [50, 28]],
  ['iPhone with a notch', iPhone, [54, 50], [50, 28]],
  ['iPhone without a notch', { ...iPhone, hasNotch: false, model: 'iPhone 14 Pro' }, [30, 30], [16, 16]],
  ['Android with a notch', android, [34, 32], [48.8, 44.8]],
  ['Android without a notch', { ...android, hasNotch: false }, [32, 30], [48.8, 44.8]],
])('the room for the system bars of an %s', (_, device, headers, footers) => {
  expect(Object.values(calculateHeaders(device))).toEqual(headers);
  expect(Object.values(calculateFooters(device))).toEqual(footers);
});

it.each([
  ['a little more than the phone reports', 800, 28.8],
  ['a minimum where the phone reports nothing', 760, 14.4],
  ['a maximum where the phone reports too much', 900, 44],
])('the room for the navigation bar is %s', (_, screenHeight, expected) => {
  expect(calculateNavHeight({ screenHeight, height: 760, statusBarHeight: 24 })).toBeCloseTo(expected);
});
