// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { openHook, serve, until } from '../../../../test/openHook';
import { useGetAchievements } from './useGetAchievements';

it('damaged trophies are left out, but not those whose date can’t be read', async () => {
  const medal = { key: '5k', achievement_type: 'trophy', date: 'soon', metadata: [], newer: { id: 7 } };
  const streak = { key: 'streak', achievement_type: 'streak', metadata: { streak_goal: 12 } };
  const odd = [null, {}, { ...medal, key: { id: 7 } }, { ...streak, metadata: { streak_goal: {} } }];
  serve('getAchievements', () => [...odd, medal, streak]);
  const screen = openHook(useGetAchievements);
  await until(() => expect(screen.current[0]).toEqual([medal, streak]));
});
