import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { z } from 'zod';
import { TarvoLanguages } from '@/constants/languages';
import { UnitSystems } from '@/constants/units';
import { Genders, TrainingPlanGroup, UserSegments } from '@/constants/user';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import { locale } from '@/locales';
import type {
  ClientSettings,
  LeadInfo,
  MeResponse,
  UserInfo,
  UserSettings,
  WeightEntry,
} from '@/records/user';
import { createCheck } from '@/utils/createCheck';
import { deepMerge } from '@/utils/deepMerge';
import { formatUserBodyMetrics } from '@/utils/formatUserBodyMetrics';
import { max0 } from '@/utils/numbers';

export interface UserState {
  userInfo: UserInfo;
  /** Upper bounds of heart-rate zones 1 to 5 in beats a minute. */
  userHRZones: number[];
  firstRunCompleted: boolean;
  /** The first run is completed here, but the identity service has not accepted it yet. */
  isFirstRunUnsent: boolean;
  settings: UserSettings;
  lead: LeadInfo;
  /** In the server's order: the first entry is the current weight. */
  weightEntries: WeightEntry[];
  /** A signed-in client whose questionnaire is still to be answered. */
  needsQuiz: boolean;
  accountDeleted?: boolean;
}

const initialState: UserState = {
  userInfo: {
    height: 0,
    weight: 0,
    age: 0,
    workouts_per_week: 2,
    segment: UserSegments.WEIGHT_LOSS,
    target_weight: 0,
    workouts_generated: false,
    gender: Genders.FEMALE,
    wants_meal: false,
    running_level: 1,
    starting_weight: 0,
    workout_days: [],
    training_group: TrainingPlanGroup.DEFAULT,
  },
  userHRZones: [110, 145, 165, 175, 195],
  firstRunCompleted: true,
  isFirstRunUnsent: false,
  settings: {
    unit: UnitSystems.METRIC,
    locale: TarvoLanguages.EN,
    useTreadmill: false,
    audioGuidesEnabled: true,
  },
  lead: { funnel: 6 },
  weightEntries: [],
  needsQuiz: false,
};

/** The types that the screens rely on. If a field of a reply has another type, the old value stays. */
const fitsProfile = createCheck(() => {
  const figure = z.number().optional();
  return z.object({
    name: z.string().nullish(),
    email: z.string().nullish(),
    gender: z.string().optional(),
    height: figure,
    weight: figure,
    target_weight: figure,
    starting_weight: figure,
    age: figure,
    ageRange: z.object({ from: z.number(), to: z.number() }).nullish(),
    running_level: figure,
    workouts_per_week: figure,
    workout_days: z.array(z.number()).optional(),
  });
});

export const UserSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    refreshUser: {
      /** If a silent refresh fails, people aren't told. */
      prepare: (isSilent = false) => ({ payload: isSilent }),
      reducer: unchanged,
    },
    refreshClientDetails: carries<MeResponse | undefined>(),
    refreshClientSettings: carries<MeResponse | undefined>(),
    refreshLeadDetails: carries<MeResponse | undefined>(),

    updateLead(state, { payload }: PayloadAction<Partial<LeadInfo>>) {
      deepMerge(state.lead, payload);
    },
    clearLead(state) {
      state.lead = { funnel: state.lead.funnel };
    },

    updateUserSettings(state, { payload }: PayloadAction<Partial<UserSettings>>) {
      deepMerge(state.settings, payload);
    },
    createUserSettings: carries<MeResponse>(),
    updateUserBESettings: carries<ClientSettings>(),

    /**
     * Ignores the profile of somebody else. Before it can be taken over, the person that the phone holds has to be
     * cleared.
     */
    updateUserProfileData({ userInfo }, { payload }: PayloadAction<Partial<UserInfo>>) {
      const isOfAnother = userInfo.code && payload.code && userInfo.code !== payload.code;
      if (isOfAnother) return;
      for (const [field, value] of Object.entries(payload)) {
        // The server writes null for what it doesn't know. Fields that always need a value keep the old one.
        if (value === null && field in initialState.userInfo) continue;
        if (!fitsProfile({ [field]: value })) continue;
        Object.assign(userInfo, { [field]: value ?? undefined });
      }
    },
    manuallyUpdateUser(state, { payload }: PayloadAction<Partial<UserInfo>>) {
      deepMerge(state.userInfo, payload);
    },
    setWantsMeals(state, { payload }: PayloadAction<boolean>) {
      state.userInfo.wants_meal = payload;
    },
    setHRZones(state, { payload }: PayloadAction<number[]>) {
      state.userHRZones = payload;
    },

    setFirstRunCompleted(state, { payload }: PayloadAction<boolean>) {
      state.firstRunCompleted = payload;
    },
    setFirstRunUnsent(state, { payload }: PayloadAction<boolean>) {
      state.isFirstRunUnsent = payload;
    },
    undoFirstRun: unchanged,
    devDoFirstRun: unchanged,

    /** With `true`, the weights are only fetched if the phone has none yet; with `false`, in any case. */
    fetchWeightEntries: {
      prepare: (onlyIfEmpty = true) => ({ payload: onlyIfEmpty }),
      reducer: unchanged,
    },
    setWeightEntries(state, { payload }: PayloadAction<WeightEntry[]>) {
      state.weightEntries = payload;
    },
    updateWeight: {
      /** The weight is in the unit on screen; without a date it is today's. */
      prepare: (weight: number, localDate?: string) => ({ payload: { weight, localDate } }),
      reducer: unchanged,
    },

    setNeedsQuiz(state, { payload }: PayloadAction<boolean>) {
      state.needsQuiz = payload;
    },
    postDeleteAccount: {
      prepare: (reason: string) => ({ payload: { reason } }),
      reducer: unchanged,
    },
    setAccountDeleted(state) {
      state.accountDeleted = true;
    },
    /** Keeps the language, so that the first screens speak it to the next person on this phone, too. */
    clearUserState: ({ settings: { locale } }) => ({
      ...initialState,
      settings: { ...initialState.settings, locale },
    }),
  },
});

export const userConfig: PersistConfig<UserState> = { key: 'user', blacklist: ['accountDeleted'] };

interface WithUser {
  user: UserState;
}

const getUserData = ({ user }: WithUser) => user.userInfo;
const getUnitSystem = ({ user }: WithUser) => user.settings.unit;

const getUserProfileInfo = createSelector(
  [getUserData],
  ({ name, email, height, weight, target_weight, gender, age, ageRange }) => ({
    name,
    email,
    height,
    weight,
    target_weight,
    gender,
    age,
    ageRange,
  }),
);

export const userSelectors = {
  getUserData,
  getUserId: ({ user }: WithUser) => user.userInfo.code,
  getCode: ({ user }: WithUser) => user.userInfo.code,
  getUserEmail: ({ user }: WithUser) => user.userInfo.email,
  getGender: ({ user }: WithUser) => user.userInfo.gender,
  getUsersHeight: ({ user }: WithUser) => user.userInfo.height,
  getWeight: ({ user }: WithUser) => user.userInfo.weight,
  getRunningLevel: ({ user }: WithUser) => user.userInfo.running_level,
  getWorkoutsPerWeek: ({ user }: WithUser) => user.userInfo.workouts_per_week,
  getWorkoutsIntroduced: ({ user }: WithUser) => user.userInfo.workouts_generated,
  getWantsMeals: ({ user }: WithUser) => user.userInfo.wants_meal,
  getTrainingPlanGroup: ({ user }: WithUser) => user.userInfo.training_group,
  /** Weekdays from Monday 0, where the server counts from 1. */
  getWorkoutDays: createSelector(
    [({ user }: WithUser): number[] | undefined => user.userInfo.workout_days],
    (days = []) => days.map((day) => day - 1),
  ),
  getWeekStart: ({ user }: WithUser) => user.userInfo.week_start_day || 'sunday',
  getUserProfileInfo,
  getEditableUserPersonalData: createSelector(
    [getUserProfileInfo],
    ({ name, height, weight, target_weight, age }) => ({ name, height, weight, target_weight, age }),
  ),
  getFormattedUserProfileInfo: createSelector([getUserProfileInfo, getUnitSystem], (profile, unitSystem) => ({
    ...profile,
    ...formatUserBodyMetrics(profile, unitSystem),
    age: profile.age ? String(profile.age) : undefined,
    ageRange: profile.ageRange ? `${profile.ageRange.from}-${profile.ageRange.to}` : null,
  })),
  /** The kilograms lost since the start, negative after a gain, and those left until the target. */
  getLostAndLeftKg: createSelector([getUserData], ({ starting_weight, weight, target_weight }) => ({
    lost: starting_weight - weight,
    left: max0(weight - target_weight),
  })),

  getUnitSystem,
  /** An earlier version may have stored a language of the account's that the app doesn't speak. */
  getLocale: ({ user: { settings } }: WithUser) =>
    locale.hasCatalogue(settings.locale) ? settings.locale : initialState.settings.locale,
  getUseTreadmill: ({ user }: WithUser) => user.settings.useTreadmill,
  isAudioUserEnabled: ({ user }: WithUser) => user.settings.audioGuidesEnabled,

  getHRZones: ({ user }: WithUser) => user.userHRZones,
  isFirstRunCompleted: ({ user }: WithUser) => user.firstRunCompleted,
  isFirstRunUnsent: ({ user }: WithUser) => user.isFirstRunUnsent,
  getNeedsQuiz: ({ user }: WithUser) => user.needsQuiz,
  getAccountDeleted: ({ user }: WithUser) => user.accountDeleted,
  getWeightEntries: ({ user }: WithUser) => user.weightEntries,

  getLead: ({ user }: WithUser) => user.lead,
  getFunnel: ({ user }: WithUser) => user.lead.funnel,
  getSurveySummary: ({ user }: WithUser) => user.lead.surveySummary,
};
