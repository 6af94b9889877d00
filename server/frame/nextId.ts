import type { BackendContext } from './context';

/** A number that nothing else in the store has as its id. */
export function nextId({ store }: Pick<BackendContext, 'store'>) {
  const counters = store.table<number>('counters');
  const id = (counters.get('lastId') ?? 0) + 1;
  counters.set('lastId', id);
  return id;
}
