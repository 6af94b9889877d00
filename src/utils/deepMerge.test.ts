import { produce } from 'immer';
import { expect, it } from 'vitest';
import { deepMerge } from './deepMerge';

const noon = new Date('2024-03-05T12:00:00Z');

it.each([
  ['keys at every depth', { a: { b: 1, c: 2 } }, { a: { c: 3 } }, { a: { b: 1, c: 3 } }],
  ['elements at their places', { a: [1, 2, 3] }, { a: [9] }, { a: [9, 2, 3] }],
  ['records in lists', { a: [{ b: 1, c: 1 }] }, { a: [{ b: 2 }] }, { a: [{ b: 2, c: 1 }] }],
  ['nothing for undefined', { a: 1 }, { a: undefined }, { a: 1 }],
  ['null', { a: { b: 1 } }, { a: null }, { a: null }],
  ['a record over a value', { a: null }, { a: { b: 1 } }, { a: { b: 1 } }],
  ['a list over a record', { a: { b: 1 } }, { a: [1] }, { a: [1] }],
  ['dates whole', { a: {} }, { a: noon }, { a: noon }],
  ['no patch', { a: 1 }, undefined, { a: 1 }],
])('merges %s', (_, target, patch, expected) => {
  expect(deepMerge(target, patch)).toEqual(expected);
});

it('works in reducers: parts without a change stay the same objects, and merged ones can be merged again', () => {
  interface State {
    info: { name?: string; goal?: { distance: number } };
    settings: { unit: string };
  }
  const first: State = { info: {}, settings: { unit: 'metric' } };
  const payload = Object.freeze({ info: Object.freeze({ goal: Object.freeze({ distance: 5 }) }) });
  const second = produce(first, (draft) => {
    deepMerge(draft, payload);
    deepMerge(draft, { info: { goal: { distance: 10 } } });
  });
  expect(second.info).toEqual({ goal: { distance: 10 } });
  expect(second.settings).toBe(first.settings);
  expect(payload.info.goal.distance).toBe(5);
});

it("doesn't reach the prototype of all records", () => {
  deepMerge({}, JSON.parse('{"__proto__":{"isAdmin":true},"constructor":{"prototype":{"isAdmin":true}}}'));
  expect('isAdmin' in {}).toBe(false);
});
