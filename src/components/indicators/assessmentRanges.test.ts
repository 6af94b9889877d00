import { expect, it } from 'vitest';
import { type AssessmentRange, findBand, placeLabel, placeMarker } from './assessmentRanges';

const band = (from: number, to: number): AssessmentRange => ({
  range: [from, to],
  label: 'mlAssessmentSummary:ideal',
  color: 'primary',
});

/** Four bands. In these tests, each is 60 points wide on the screen. */
const scale = [band(0, 10), band(10, 20), band(20, 30), band(30, 40)];

it.each([
  [15, 1, 90],
  [10, 1, 60],
  [-5, 0, 16],
  [40, 3, 224],
  [45, 3, 224],
])('%d lies in band %d, its marker at %d points', (value, expectedBand, place) => {
  const found = findBand(scale, value);
  expect(found).toBe(expectedBand);
  expect(placeMarker(scale, found ?? 0, value, 60)).toBe(place);
});

it.each([
  [120, 100, 120],
  [230, 100, 214],
  [10, 100, 26],
])('over a marker at %d, a label %d points wide stands at %d', (place, width, expected) => {
  expect(placeLabel(place, width, 240)).toBe(expected);
});

it('a value in a gap between two bands has no marker, nor has one that is no number', () => {
  expect(findBand([band(0, 10), band(20, 30)], 15)).toBeUndefined();
  expect(findBand(scale, Number.NaN)).toBeUndefined();
});
