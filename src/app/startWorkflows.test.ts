import { put, take } from 'typed-redux-saga';
import { expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { actions } from '@/core/actions';
import { startStore } from '../../test/startStore';
import { startWorkflows } from './startWorkflows';

it('lets all workflows hear what the first one dispatches, and goes on if one of them fails', () => {
  const report = vi.spyOn(Analytics, 'maybeReportException');
  const heard: string[] = [];
  const fault = new Error('A workflow broke');
  const listener = (name: string) =>
    function* () {
      yield* take(actions.app.onMount);
      heard.push(name);
      if (name === 'broken') throw fault;
      yield* take(actions.app.onMount);
      heard.push(`${name} again`);
    };
  function* first() {
    yield* put(actions.app.onMount());
  }

  const store = startStore(() => startWorkflows([first, listener('broken'), listener('sound')]));
  store.dispatch(actions.app.onMount());
  expect(heard).toEqual(['broken', 'sound', 'sound again']);
  expect(report).toHaveBeenCalledExactlyOnceWith(fault);
});
