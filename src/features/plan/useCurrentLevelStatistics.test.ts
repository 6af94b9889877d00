// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { openHook, serve, store, until } from '../../../test/openHook';
import { useCurrentLevelStatistics } from './useCurrentLevelStatistics';

vi.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

it('counts the runs of a new plan anew, even if its level is the same', async () => {
  let runsCompleted = 5;
  serve('getLevelStatistics', () => ({ success: true, data: { 3: { runsCompleted, runsTotal: 6 } } }));
  const takeOver = (planId: number) =>
    act(() => store.dispatch(actions.workoutsPlan.setWorkouts([], planId, 3)));
  const count = () => selectors.workoutsPlan.getCompletedWorkoutsCount(store.getState());
  takeOver(1);
  openHook(useCurrentLevelStatistics);
  await until(() => expect(count()).toBe(5));
  runsCompleted = 0;
  takeOver(2);
  await until(() => expect(count()).toBe(0));
});
