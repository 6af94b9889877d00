// @vitest-environment happy-dom
import { act } from 'react';
import { expect, it, vi } from 'vitest';
import { createRequestError } from '@/api/createRequestError';
import { queryClient } from '@/api/queryClient';
import { usePersonalDataUpdate } from '@/features/settings/profile/usePersonalDataUpdate';
import { openHook, serve, store, until } from '../../../../test/openHook';
import { useGoalProgress } from './useGoalProgress';

const navigation = vi.hoisted(() => ({ isFocused: true }));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => navigation.isFocused }));

it('asks once for two screens, and again after the weight has changed', async () => {
  let progress = 78;
  const goals = serve('getUserGoal', () => ({
    data: [{ priority: 'secondary' }, { priority: 'primary', progress }],
  }));
  const [first, second] = [openHook(useGoalProgress), openHook(useGoalProgress)];
  expect(first.current).toEqual([undefined, true]);
  await until(() => expect([first.current[0]?.progress, second.current[0]?.progress]).toEqual([78, 78]));
  expect(goals).toHaveBeenCalledTimes(1);

  serve('postUserPersonalData', () => ({ weight: 76 }));
  progress = 76;
  const profile = openHook(usePersonalDataUpdate);
  act(() => profile.current.updatePersonalData({ weight: 76 }));
  await until(() => expect(first.current[0]?.progress).toBe(76));
  expect(store.getState().user.userInfo.weight).toBe(76);
});

it('answers a covered screen too, and asks again for what is stale when a person comes back to it', async () => {
  let isServerUp = false;
  const goals = serve('getUserGoal', () => {
    if (!isServerUp) throw createRequestError('Busy', { responseStatus: 503 });
    return { data: [{ priority: 'primary', progress: 78 }] };
  });
  // Several parts of a screen may call the hook.
  const [screen, part] = [openHook(useGoalProgress), openHook(useGoalProgress)];
  const redraw = () =>
    act(() => {
      screen.redraw();
      part.redraw();
    });
  navigation.isFocused = false;
  redraw();
  isServerUp = true;
  await until(() => expect(screen.current[0]?.progress).toBe(78));
  queryClient.invalidateQueries({ refetchType: 'none' });
  const earlier = goals.mock.calls.length;
  navigation.isFocused = true;
  redraw();
  await until(() => expect(queryClient.isFetching()).toBe(0));
  expect(goals).toHaveBeenCalledTimes(earlier + 1);
});

it('leaves out a goal that can’t be shown', async () => {
  const goal = { priority: 'primary', progress: 3, milestones: [] };
  serve('getUserGoal', () => ({ data: [null, { ...goal, milestones: {} }, goal] }));
  const screen = openHook(useGoalProgress);
  await until(() => expect(screen.current).toEqual([goal, false]));
});
