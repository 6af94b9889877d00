import { describe, expect, it } from 'vitest';
import type { LeadInfo } from '@/records/user';
import { UserSlice, userSelectors } from './userSlice';

const { clearLead, manuallyUpdateUser, updateLead, updateUserProfileData, updateUserSettings } =
  UserSlice.actions;
type UserAction = Parameters<typeof UserSlice.reducer>[1];
const stateAfter = (...actions: UserAction[]) => ({
  user: actions.reduce(UserSlice.reducer, UserSlice.getInitialState()),
});

describe('a person before sign-in', () => {
  const known: Partial<LeadInfo> = { code: 'L1', funnel: 9, email: 'ada@example.com' };

  it.each<[string, UserAction, Partial<LeadInfo>]>([
    [
      'a new e-mail address changes nothing else',
      updateLead({ email: 'b@example.com' }),
      { ...known, email: 'b@example.com' },
    ],
    ['a field without a value keeps the stored one', updateLead({ code: undefined }), known],
    ['null clears a field', updateLead({ code: null }), { ...known, code: null }],
    ['signing in clears everything but the funnel', clearLead(), { funnel: 9 }],
  ])('%s', (_rule, action, expected) => {
    expect(userSelectors.getLead(stateAfter(updateLead(known), action))).toStrictEqual(expected);
  });
});

it('an unknown language that an earlier version has stored counts as English', () => {
  expect(userSelectors.getLocale(stateAfter(updateUserSettings({ locale: 'pt' as never })))).toBe('en');
});

describe('the profile', () => {
  it('takes over the lists and the empty fields of a reply, and leaves all other fields alone', () => {
    const state = stateAfter(
      updateUserProfileData({ workout_days: [1, 3, 5], main_goal: 'goal_run', weight: 70, height: 180 }),
      updateUserProfileData({ workout_days: [2, 4], ...JSON.parse('{ "main_goal": null }') }),
      updateUserProfileData(JSON.parse('{ "workout_days": null }')),
      manuallyUpdateUser({ weight: 71.5, height: undefined }),
    );
    expect(userSelectors.getWorkoutDays(state)).toEqual([1, 3]);
    expect(userSelectors.getWorkoutDays(state)).toBe(userSelectors.getWorkoutDays(state));
    expect(userSelectors.getUserData(state)).toMatchObject({
      main_goal: undefined,
      weight: 71.5,
      height: 180,
    });
  });

  it('keeps the old value if a field of a reply has the wrong type, and takes over the rest', () => {
    const known = { email: 'ada@example.com', weight: 70, workout_days: [1, 3], age: 31 };
    const odd = '{ "email": { "id": 7 }, "weight": [], "workout_days": "monday", "age": 32 }';
    const state = stateAfter(updateUserProfileData(known), updateUserProfileData(JSON.parse(odd)));
    expect(userSelectors.getUserData(state)).toMatchObject({ ...known, age: 32 });
  });

  it.each([
    ['loses some', 90, 84, 75, 6, 9],
    ['is below the target', 90, 74, 75, 16, 0],
    ['has gained some, and wants to lose that', 82, 88, 84, -6, 4],
  ])(
    'counts the weight lost and left for somebody who %s',
    (_, starting_weight, weight, target, lost, left) => {
      const state = stateAfter(updateUserProfileData({ starting_weight, weight, target_weight: target }));
      expect(userSelectors.getLostAndLeftKg(state)).toEqual({ lost, left });
    },
  );

  it('is written in the units of the person', () => {
    const profile = {
      height: 180,
      weight: 70.25,
      target_weight: 65,
      age: 31,
      ageRange: { from: 25, to: 34 },
    };
    const metric = stateAfter(updateUserProfileData(profile));
    expect(userSelectors.getFormattedUserProfileInfo(metric)).toMatchObject({
      height: '180 cm',
      weight: '70.3 kg',
      target_weight: '65 kg',
      age: '31',
      ageRange: '25-34',
    });
    const imperial = stateAfter(updateUserProfileData(profile), updateUserSettings({ unit: 'imperial' }));
    expect(userSelectors.getFormattedUserProfileInfo(imperial)).toMatchObject({
      height: '5′11″',
      weight: '154.9 lb',
      target_weight: '143.3 lb',
    });
  });
});
