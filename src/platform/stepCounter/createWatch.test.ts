import { expect, it } from 'vitest';
import { type Body, toBody } from './body';
import { createWatch } from './createWatch';
import type { StepCounterReport } from './messages';

const names = ['hip', 'knee', 'ankle'] as const;
const heights = { hip: 0.5, knee: 0.68, ankle: 0.85 };

/**
 * Somebody in the middle of the picture. `lift` is how far the left leg is raised, or the right one if it is below 0.
 */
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

const always = () => true;
const nobody = toBody(Array.from({ length: 51 }, () => 0.03));

/** Shows it twelve pictures a second, and returns what it reports. */
function watch(
  mode: 'position' | 'repetitions',
  seconds: number,
  look: (second: number) => Body,
  isTaken: (second: number) => boolean = always,
) {
  const reports: StepCounterReport[] = [];
  const { obey, see } = createWatch((report) => reports.push(report));
  obey({ mode, isCounting: mode === 'repetitions' });
  for (let second = 0; second < seconds; second += 1 / 12)
    if (isTaken(second)) see(look(second), second * 1000);
  return { types: new Set(reports.map(({ type }) => type)), last: reports.at(-1) };
}

it.each([
  ['the whole body', 2, () => stand(), ['position']],
  ['somebody who only walks through', 0.7, () => stand(), []],
  ['somebody far away', 2, () => stand(0, 0.5), []],
  ['an empty room', 2, () => nobody, []],
])('%s, seen for %s seconds, is reported correctly', (_who, seconds, look, expected) => {
  expect([...watch('position', seconds, look).types]).toEqual(expected);
});

const run = (second: number) => stand(Math.sin(second * 160 * (Math.PI / 60)));

it('steps are counted although the model misses a leg now and then', () => {
  const look = (second: number) => {
    const body = run(second);
    const isMissed = Math.round(second * 12) % 7 === 0;
    return isMissed ? { ...body, leftAnkle: { x: 0.5, y: 0.2, score: 0.1 } } : body;
  };
  expect(watch('repetitions', 30, look).last).toMatchObject({ type: 'steps', steps: 80 });
});

/** Within half a second. */
const about = (seconds: number) => expect.closeTo(seconds, 0);

it('standing still is no step', () => {
  const sway = (second: number) => stand(0.1 * Math.sin(second * 9));
  expect(watch('repetitions', 30, sway).last).toMatchObject({ steps: 0, followedSeconds: about(30) });
});

it.each([
  ['for a moment', 2, false],
  ['for longer', 4, true],
])('somebody who leaves the picture %s (%s seconds) is reported as lost: %s', (_time, away, isLost) => {
  const { types } = watch('repetitions', 20, (second) =>
    second > 10 && second < 10 + away ? nobody : run(second),
  );
  expect(types.has('lost')).toBe(isLost);
});

const fromTheHipUp = (body: Body): Body => {
  const hidden = { x: 0.5, y: 0.9, score: 0.05 };
  return { ...body, leftKnee: hidden, rightKnee: hidden, leftAnkle: hidden, rightAnkle: hidden };
};

it.each<[string, { at?: (second: number) => boolean; legs?: (second: number) => boolean }, object]>([
  ['every picture comes', {}, { watchedSeconds: about(30), followedSeconds: about(30) }],
  ['a picture is missing now and then', { at: (second) => second % 1 > 0.2 }, { watchedSeconds: about(30) }],
  [
    'half a second of each is missing',
    { at: (second) => second % 1 > 0.5 },
    { watchedSeconds: about(12.5), followedSeconds: about(12.5) },
  ],
  [
    'the legs leave the picture',
    { legs: (second) => second < 20 },
    { watchedSeconds: about(30), followedSeconds: about(20) },
  ],
])('%s: the time in which steps were seen is added up', (_case, { at = always, legs = always }, expected) => {
  const look = (second: number) => (legs(second) ? run(second) : fromTheHipUp(run(second)));
  expect(watch('repetitions', 30, look, at).last).toMatchObject(expected);
});
