import type { ArticleSources } from '@/constants/knowledge';
import type { MealTypes } from '@/constants/nutrition';
import type { TrainingPlanGroup } from '@/constants/user';
import type { WorkoutSavingTypes, WorkoutSources } from '@/constants/workout';
import type { HistoryData, HistoryWorkoutItem } from '@/records/history';
import type { ArticlePreview } from '@/records/knowledge';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import type { AchievementItem, PendingStreakAction } from '@/records/streaks';
import type { WeightEntry } from '@/records/user';

/** A stack or a screen. */
interface Row {
  /** No other row has this name, so it is enough to find the screen. */
  name: string;
  /** The stack that it belongs to. The outermost stacks belong to none. */
  in?: string;
  /** The parameters of a screen. A link may leave them out, so the screen has to work without them. */
  takes?: object;
  /**
   * Whether the screen slides up instead of in from the right. It has its own button to be closed, and can't be swiped
   * away. If a stack is opened at such a screen, the whole stack slides up, except with 'within'.
   */
  rises?: boolean | 'within';
  /** Can't be swiped away. */
  stays?: boolean;
  /** The screens beneath it can be seen through it. */
  isClear?: boolean;
  /** The stack opens at this screen, and not at its first row. */
  isFirst?: boolean;
  /** For a stack: it can be swiped away as a whole, unless one of its screens forbids it (see `useBackHandler`). */
  hasLock?: boolean;
}

const given = <Parameters extends object>(): Parameters | undefined => undefined;

/** All stacks and screens. `screens.tsx` has the component for each screen. */
const rows = {
  ClientNavigator: { name: 'Client' },
  LeadNavigator: { name: 'Lead' },
  SharedNavigator: { name: 'Shared' },

  HomeNavigator: { name: 'Home', in: 'Client', stays: true },
  PlanTab: { name: 'PlanTab', in: 'Home' },
  CoachTab: { name: 'CoachTab', in: 'Home' },
  LearnTab: { name: 'LearnTab', in: 'Home' },
  RunningTab: { name: 'RunTab', in: 'Home', isFirst: true },
  EatTab: { name: 'EatTab', in: 'Home' },
  /** This tab is a stack of its own, so the tab bar stays when another screen opens in it. */
  MeTab: { name: 'MeTab', in: 'Home' },
  Profile: { name: 'Profile', in: 'MeTab' },
  AchievementTrophies: {
    name: 'AchievementTrophies',
    in: 'MeTab',
    takes: given<{ achievements?: AchievementItem[] }>(),
  },

  LearnNavigator: { name: 'Learn', in: 'Client' },
  ArticleCategory: { name: 'ArticleCategory', in: 'Learn', takes: given<{ categoryId?: number }>() },
  Article: {
    name: 'Article',
    in: 'Learn',
    takes: given<{ articleId?: number; source?: ArticleSources; preview?: ArticlePreview }>(),
  },

  MeNavigator: { name: 'Me', in: 'Client', hasLock: true },
  WeightHistory: { name: 'WeightHistory', in: 'Me' },
  HistoryWorkout: {
    name: 'HistoryWorkout',
    in: 'Me',
    takes: given<{ workout?: HistoryWorkoutItem; localDate?: string }>(),
  },
  WorkoutHistory: { name: 'WorkoutHistory', in: 'Me' },
  WeightLog: {
    name: 'WeightLog',
    in: 'Me',
    rises: true,
    /** An address in a browser can't hold the entry, only its day. */
    takes: given<{ entry?: WeightEntry; day?: string; source?: string }>(),
  },

  SettingsNavigator: { name: 'Settings', in: 'Client', hasLock: true },
  /** The first screen of the settings. The stack is `SettingsNavigator`. */
  Settings: { name: 'SettingsHome', in: 'Settings' },
  Language: { name: 'Language', in: 'Settings' },
  Units: { name: 'Units', in: 'Settings' },
  Notifications: { name: 'Notifications', in: 'Settings' },
  Permissions: { name: 'Permissions', in: 'Settings' },
  ContactSupport: { name: 'ContactSupport', in: 'Settings' },
  LiveChat: { name: 'LiveChat', in: 'Settings' },

  UserNavigator: { name: 'User', in: 'Settings', hasLock: true },
  MyDetails: { name: 'MyDetails', in: 'User' },
  ChangeName: { name: 'ChangeName', in: 'User' },
  DeleteAccount: { name: 'DeleteAccount', in: 'User', stays: true },

  DevicesNavigator: { name: 'Devices', in: 'Settings', hasLock: true },
  MyDevices: { name: 'MyDevices', in: 'Devices' },
  AppleWatch: { name: 'AppleWatch', in: 'Devices', rises: true },

  EatNavigator: { name: 'Eat', in: 'Client', hasLock: true },
  Meal: { name: 'Meal', in: 'Eat', takes: given<{ mealId?: number | string }>() },
  ChangeMeal: {
    name: 'ChangeMeal',
    in: 'Eat',
    rises: true,
    takes: given<{ mealId?: number | string; type?: MealTypes; isInActionCard?: boolean }>(),
  },

  TrainingNavigator: { name: 'Training', in: 'Client', stays: true, isClear: true, hasLock: true },
  PlanTraining: { name: 'PlanTraining', in: 'Training', rises: true, isClear: true },
  FreeRun: { name: 'FreeRun', in: 'Training', rises: true, isClear: true },
  RunSummary: { name: 'RunSummary', in: 'Training', stays: true },
  TreadmillDataInput: {
    name: 'TreadmillDataInput',
    in: 'Training',
    takes: given<{ savingType?: WorkoutSavingTypes; historyData?: HistoryData }>(),
  },

  PlanNavigator: { name: 'Plan', in: 'Client' },
  FullPlan: { name: 'FullPlan', in: 'Plan' },
  PlanWorkout: {
    name: 'PlanWorkout',
    in: 'Plan',
    takes: given<{ data?: PlanDay; cameFrom?: WorkoutSources }>(),
  },
  PlanSelection: { name: 'PlanSelection', in: 'Plan' },
  PlanSelectionDescription: {
    name: 'PlanSelectionDescription',
    in: 'Plan',
    takes: given<{ trainingPlanGroup?: TrainingPlanGroup }>(),
  },
  ExerciseDescription: {
    name: 'ExerciseDescription',
    in: 'Plan',
    takes: given<{ exercise?: WorkoutExercise }>(),
  },
  HeartRateInfo: { name: 'HRInfo', in: 'Plan' },

  StreaksNavigator: { name: 'Streaks', in: 'Client', stays: true },
  Streak: { name: 'Streak', in: 'Streaks', stays: true, takes: given<PendingStreakAction>() },
  StreakTrophyShare: {
    name: 'StreakTrophyShare',
    in: 'Streaks',
    rises: true,
    takes: given<{ trophyType?: string; goal?: number }>(),
  },
  StreakCalendar: { name: 'StreakCalendar', in: 'Streaks', rises: true, takes: given<PendingStreakAction>() },
  Achievements: { name: 'Achievements', in: 'Streaks', rises: 'within', takes: given<PendingStreakAction>() },

  MLAssessmentNavigator: { name: 'MLA', in: 'Client', stays: true },
  MLAssessment: { name: 'MLAssessment', in: 'MLA' },
  GyroscopeSetup: { name: 'GyroscopeSetup', in: 'MLA' },
  PoseWorkout: { name: 'PoseWorkout', in: 'MLA' },
  MLAssessmentCalculating: {
    name: 'MLAssessmentCalculating',
    in: 'MLA',
    stays: true,
    takes: given<{ steps?: number }>(),
  },
  BodyAnalysisSummary: {
    name: 'BodyAnalysisSummary',
    in: 'MLA',
    stays: true,
    takes: given<{ steps?: number }>(),
  },

  MessageCenter: { name: 'MessageCenter', in: 'Client' },

  Landing: { name: 'Landing', in: 'Lead', stays: true },
  OTP: { name: 'OTP', in: 'Lead', takes: given<{ email?: string; isRegistering?: boolean }>() },
  Calculating: { name: 'Calculating', in: 'Lead', stays: true },
  Summary: { name: 'Summary', in: 'Lead', stays: true },

  Quiz: { name: 'Quiz', in: 'Shared', rises: true },
  DevPanel: { name: 'DevPanel', in: 'Shared', rises: true },
} as const satisfies Record<string, Row>;

type Rows = typeof rows;
type RowNamed<Name> = Extract<Rows[keyof Rows], { name: Name }>;

/** The name of every stack and screen. A screen inside another stack is reached through it, with `{ screen, params }`. */
export const Routes = Object.fromEntries(Object.entries(rows).map(([key, { name }]) => [key, name])) as {
  readonly [Key in keyof Rows]: Rows[Key]['name'];
};
export type Routes = (typeof Routes)[keyof typeof Routes];

export type Stacks = Extract<Rows[keyof Rows], { in: string }>['in'];
export type Screens = Exclude<Routes, Stacks>;

type RoutesIn<Stack> = Extract<Rows[keyof Rows], { in: Stack }>['name'];

/**
 * What a route is opened with. For a screen, these are its parameters. For a stack, it is one of its screens, or
 * nothing to open the first one.
 */
export type ParametersOf<Name extends Routes> = Name extends Stacks
  ? At<RoutesIn<Name>>
  : RowNamed<Name> extends { takes: infer Parameters }
    ? NonNullable<Parameters>
    : undefined;

type At<Name extends Routes> = { [Screen in Name]: { screen: Screen; params?: ParametersOf<Screen> } }[Name];

export interface RouteRow extends Omit<Row, 'name' | 'in' | 'takes'> {
  name: Routes;
}

/** The rows of a stack, in their order. */
export const routesIn = (stack: Stacks): RouteRow[] =>
  Object.values<RouteRow & Pick<Row, 'in'>>(rows).filter((row) => row.in === stack);

/** The screen that a stack shows when it is opened. */
export const firstIn = (stack: Stacks) =>
  (routesIn(stack).find(({ isFirst }) => isFirst) ?? routesIn(stack)[0])?.name;

const stacks = new Set<string | undefined>(Object.values<Row>(rows).map((row) => row.in));
export const isStack = (name: string): name is Stacks => stacks.has(name);
