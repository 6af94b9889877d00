import { describe, expect, it } from 'vitest';
import { applyChange, changesBetween, type Plain } from './changes';

const throughStorage = <T>(value: T): T => JSON.parse(JSON.stringify(value));

/** A small generator with a seed, so that a failure can be repeated. */
function randomOf(seed: number) {
  let state = seed;
  return (below: number) => {
    state = (state * 1103515245 + 12345) % 2147483648;
    return Math.floor((state / 2147483648) * below);
  };
}

function anyValue(random: (below: number) => number, depth = 0): unknown {
  const kind = random(depth > 3 ? 5 : 8);
  if (kind === 5) return Array.from({ length: random(14) }, () => anyValue(random, depth + 1));
  if (kind > 5) return anyRecord(random, depth + 1);
  return [null, undefined, random(3), 'text', false][kind];
}

const anyRecord = (random: (below: number) => number, depth = 0): Plain =>
  Object.fromEntries(Array.from({ length: random(5) }, () => [`k${random(6)}`, anyValue(random, depth)]));

describe('changes between two states', () => {
  it('lead from any state to any other', () => {
    for (let seed = 1; seed <= 2000; seed++) {
      const random = randomOf(seed);
      const before = anyRecord(random);
      const after = random(2) ? anyRecord(random) : { ...before, k1: anyValue(random), k2: anyValue(random) };
      const state = throughStorage(before);
      for (const change of throughStorage(changesBetween(before, after))) applyChange(state, change);
      expect(state, `seed ${seed}`).toEqual(throughStorage(after));
    }
  });

  it('only hold the new point of a long path, not the whole path', () => {
    const path = Array.from({ length: 10_000 }, (_, second) => ({ second }));
    const before = { run: { path, distance: 1 } };
    const after = { run: { path: [...path, { second: 10_000 }], distance: 2 } };
    expect(changesBetween(before, after)).toEqual([
      [['run', 'path'], 10_000, 0, [{ second: 10_000 }]],
      [['run', 'distance'], 2],
    ]);
  });

  it('only name the removed item of a long list, not the items after it', () => {
    const waiting = Array.from({ length: 100 }, (_, uuid) => ({ uuid }));
    expect(changesBetween({ waiting }, { waiting: waiting.slice(1) })).toEqual([[['waiting'], 0, 1, []]]);
  });
});
