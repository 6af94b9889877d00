import { describe, expect, it } from 'vitest';
import { findSectionGains, prepareElevationGainResults } from './elevationGains';

describe('the climb of a run', () => {
  const samplesOf = (...heights: number[]) => heights.map((elevation) => ({ elevation }));

  it.each([
    ['up and down', [10, 12, 11, 15], 6],
    ['an unknown height', [0, 5], 0],
    ['one sample', [80], 0],
    ['a hill of 20 m, a second at a time', Array.from({ length: 201 }, (_, second) => 100 + second / 10), 20],
    ['flat ground, badly measured', Array.from({ length: 500 }, (_, second) => 50 + (second % 2) * 0.3), 0],
  ])('counts %s', (_, heights, gain) => {
    expect(prepareElevationGainResults(samplesOf(...heights)).gain).toBe(gain);
  });

  it('is only worked out for sections that have all their samples', () => {
    const [first, second, third] = [samplesOf(10, 12), samplesOf(20, 27), samplesOf(30, 31)];
    const samples = [...first, ...second.slice(0, 1), undefined, ...third];
    expect(findSectionGains([first, second, [], third], samples)).toEqual([2, undefined, undefined, 1]);
  });
});
