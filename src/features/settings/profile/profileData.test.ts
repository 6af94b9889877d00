import { expect, it } from 'vitest';
import { getDisplayName } from './getDisplayName';
import {
  getUserProfileDataPickerInitialValue,
  getUserProfileDataPickerOptions,
  getUserProfileDataValueFromPickerValues,
} from './pickerColumns';
import { splitUserName } from './splitUserName';

it.each([
  ['María García López', ['María', 'García López']],
  [' Anna ', ['Anna']],
  ['', []],
])('%j is split into %j', (name, pieces) => {
  expect(splitUserName(name)).toEqual(pieces);
});

it.each([
  [{ name: ' ', email: 'john.doe+run@example.org' }, 'John Doe'],
  [{ email: 'MARY.ann@example.org' }, 'Mary Ann'],
  [{ name: 'Jo', email: 'mary@example.org' }, 'Jo'],
  [{}, ''],
])('%j is called %j', (person, name) => {
  expect(getDisplayName(person)).toBe(name);
});

it.each([
  ['weight', 'metric', undefined, '40', '300'],
  ['weight', 'imperial', undefined, '88', '700'],
  ['target_weight', 'metric', undefined, '40', '300'],
  ['target_weight', 'imperial', undefined, '88', '662'],
  ['target_weight', 'metric', 80, '40', '79'],
  ['target_weight', 'metric', 80.5, '40', '80'],
  ['target_weight', 'imperial', 80, '88', '175'],
  ['target_weight', 'metric', 38, '40', '40'],
] as const)(
  'the wheel for the %s (%s units) with a limit of %s kg goes from %s to %s',
  (type, units, bound, first, last) => {
    const [whole = []] = getUserProfileDataPickerOptions(type, units, bound);
    expect([whole[0]?.value, whole.at(-1)?.value]).toEqual([first, last]);
  },
);

it.each([
  ['weight', 'metric', 70.96, ['71', '.0', 'kg'], 71],
  ['weight', 'metric', 70.94, ['70', '.9', 'kg'], 70.9],
  ['weight', 'imperial', 70, ['154', '.3', 'lb'], 69.9893],
  ['height', 'metric', 175.26, ['175', 'cm'], 175],
  ['height', 'imperial', 175.26, ['5', '9'], 175.26],
  ['height', 'imperial', 182, ['6', '0'], 182.88],
  ['age', 'imperial', 35, ['35'], 35],
] as const)(
  'the wheels for the %s (%s units) show %s as %j, which counts as %s',
  (type, units, figure, wheels, meaning) => {
    expect(getUserProfileDataPickerInitialValue(type, { [type]: figure }, units)).toEqual(wheels);
    expect(getUserProfileDataValueFromPickerValues(type, wheels, units)).toBe(meaning);
  },
);
