import { expect, it } from 'vitest';
import { NetworkSlice, networkConfig } from './networkSlice';

const { cacheAction, removeCachedItem } = NetworkSlice.actions;

const entry = (type: string, uuid = type) => ({ action: { type }, uuid });

it.each([
  ['keeps the order of arrival', [cacheAction(entry('a')), cacheAction(entry('b', '1'))], ['a', 'b']],
  [
    'keeps the place of an entry that is offered again',
    [cacheAction(entry('a', '1')), cacheAction(entry('b')), cacheAction(entry('c', '1'))],
    ['c', 'b'],
  ],
  [
    'loses what is removed by its uuid, and nothing else',
    [cacheAction(entry('a', '1')), cacheAction(entry('b')), removeCachedItem('1'), removeCachedItem('2')],
    ['b'],
  ],
])('the queue %s', (_rule, actions, expected) => {
  const state = actions.reduce(NetworkSlice.reducer, NetworkSlice.getInitialState());
  expect(state.cachedNetworkActions.map(({ action }) => action.type)).toEqual(expected);
});

it('joins two stored queues, and of the same work the later one counts', () => {
  const queue = (...cachedNetworkActions: unknown[]) => ({ cachedNetworkActions });
  const earlier = queue(null, entry('a'), entry('b', '1'));
  const later = queue(entry('c', '1'), entry('d'));
  expect(networkConfig.join?.(earlier, later)).toEqual(queue(entry('a'), entry('c', '1'), entry('d')));
});
