import { expect, it } from 'vitest';
import { getMlAssessmentBodyFat } from './getMlAssessmentBodyFat';
import { getMlAssessmentLMI } from './getMlAssessmentLMI';

it.each([
  ['female', 30, 22, 27.9, '25 - 30', [12.5, 20.9, 26.1, 32.5]],
  ['male', 40, 25, 23, '35 - 40', [5.6, 12.7, 20.2, 25.6]],
  ['male', 20.5, 25, 18.52, '< 20', [2, 6.2, 14.3, 20.2]],
  ['male', 55, 25, 26.45, '50 - 55', [8.8, 18, 25, 29.7]],
  ['male', 57, 25, 26.91, '55+', [9.9, 19.1, 26, 31.6]],
  ['male', -1, 25, 13.57, '25 - 30', [3.5, 10.6, 18.1, 23.4]],
  ['female', 80, 25, 43, '55+', [16.3, 26.5, 31.3, 38.1]],
] as const)('a %s body of %s years with a BMI of %s has %s %% fat, compared with %s', (...row) => {
  const [gender, age, bmi, bodyFat, ageRangeLabel, bounds] = row;
  const result = getMlAssessmentBodyFat(gender, age, bmi);
  expect(result).toMatchObject({ bodyFat, ageRangeLabel });
  expect(result?.ranges.map(({ range: [from] }) => from)).toEqual(bounds);
});

it.each([
  [23, 180, 80, 'male', 19.01, 18],
  [27.9, 165, 60, 'female', 16.8, 15],
] as const)('%s %% fat at %s cm and %s kg leave a %s lean mass index of %s', (...row) => {
  const [bodyFat, height, weight, gender, lmi, average] = row;
  const result = getMlAssessmentLMI(bodyFat, height, weight, gender);
  expect(result?.lmi).toBe(lmi);
  expect(result?.ranges[1]?.range[0]).toBe(average);
});

it('nothing is estimated from figures that are missing', () => {
  expect(getMlAssessmentBodyFat('male', 0, 25)).toBeUndefined();
  expect(getMlAssessmentBodyFat('male', 40)).toBeUndefined();
  expect(getMlAssessmentLMI(23, undefined, 80, 'male')).toBeUndefined();
});
