import { expect, it } from 'vitest';
import { StreaksSlice, streaksSelectors } from './streaksSlice';

const { addLostStreak, clear, setPendingStreakAction, setStreakData } = StreaksSlice.actions;

it('forgets a streak at sign-out, but not which lost streaks people were told about', () => {
  const lost = [
    { id: 4, current: 3, goal: 5 },
    { id: 9, current: 1, goal: 5 },
  ];
  const signedIn = [
    setStreakData({ currentStreak: 2, streakGoal: 5 }),
    setStreakData({ currentStreak: undefined, streakGoal: 8 }),
    ...lost.map((streak) => addLostStreak(streak)),
    setPendingStreakAction({ action: 'increased' }),
  ].reduce(StreaksSlice.reducer, StreaksSlice.getInitialState());
  expect(signedIn).toMatchObject({ currentStreak: 2, streakGoal: 8 });

  const streaks = StreaksSlice.reducer(signedIn, clear());
  expect(streaks).toEqual({ lostStreaks: lost });
  expect(streaksSelectors.getContainsLostStreak(9)({ streaks })).toBe(true);
  expect(streaksSelectors.getContainsLostStreak(5)({ streaks })).toBe(false);
});
