import { expect, it } from 'vitest';
import { type Body, toBody } from './body';
import { createWatch } from './createWatch';
import type { StepCounterReport } from './messages';

const names = ['hip', 'knee', 'ankle'] as const;
const heights = { hip: 0.5, knee: 0.68, ankle: 0.85 };

/** Somebody in the middle of the picture. Their left leg is raised by so much of its height, or the right one. */
function stand(lift = 0, size = 1): Body {
  const figures = Array.from({ length: 17 }, () => [0.5 - 0.32 * size, 0.5, 0.7]);
  names.forEach((name, index) => {
    for (const side of [0, 1]) {
      const raised =
        Math.max(side ? -lift : lift, 0) * (name === 'ankle' ? 0.12 : name === 'knee' ? 0.05 : 0);
      figures[11 + 2 * index + side] = [0.5 + (heights[name] - 0.5 - raised) * size, 0.5, 0.7];
    }
  });
  return toBody(figures.flat());
}

const nobody = toBody(Array.from({ length: 51 }, () => 0.03));

/** Shows it twelve pictures a second, and tells what it reports. */
function watch(mode: 'position' | 'repetitions', seconds: number, look: (second: number) => Body) {
  const reports: StepCounterReport[] = [];
  const { obey, see } = createWatch((report) => reports.push(report));
  obey({ mode, isCounting: mode === 'repetitions' });
  for (let picture = 0; picture < seconds * 12; picture += 1) see(look(picture / 12), (picture * 1000) / 12);
  return { types: new Set(reports.map(({ type }) => type)), last: reports.at(-1) };
}

it.each([
  ['the whole body', 2, () => stand(), ['position']],
  ['somebody who only walks through', 0.7, () => stand(), []],
  ['somebody far away', 2, () => stand(0, 0.5), []],
  ['an empty room', 2, () => nobody, []],
])('%s, seen for %s seconds, is found as it should', (_who, seconds, look, expected) => {
  expect([...watch('position', seconds, look).types]).toEqual(expected);
});

const run = (second: number) => stand(Math.sin(second * 160 * (Math.PI / 60)));

it('steps are counted although the model misses a leg now and then', () => {
  const look = (second: number) => {
    const body = run(second);
    const isMissed = Math.round(second * 12) % 7 === 0;
    return isMissed ? { ...body, leftAnkle: { x: 0.5, y: 0.2, score: 0.1 } } : body;
  };
  expect(watch('repetitions', 30, look).last).toEqual({ type: 'steps', steps: 80 });
});

it('standing still is no step', () => {
  const sway = (second: number) => stand(0.1 * Math.sin(second * 9));
  expect([...watch('repetitions', 30, sway).types]).toEqual([]);
});

it.each([
  ['for a moment', 2, false],
  ['for longer', 4, true],
])('who leaves the picture %s is lost: %s seconds, %s', (_time, away, isLost) => {
  const { types } = watch('repetitions', 20, (second) =>
    second > 10 && second < 10 + away ? nobody : run(second),
  );
  expect(types.has('lost')).toBe(isLost);
});
