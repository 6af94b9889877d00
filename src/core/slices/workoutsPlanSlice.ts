import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import type { TarvoLanguages } from '@/constants/languages';
import { DAYS_IN_WEEK, type LevelChangeTrigger, PLAN_WEEKS } from '@/constants/plan';
import type { TrainingPlanGroup } from '@/constants/user';
import {
  ActivityTypes,
  type PostAssessmentRunActions,
  WorkoutDayTypes,
  type WorkoutStatus,
} from '@/constants/workout';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { CurrentDay, LevelStatistics, PlanDay, PlanWeek, RescheduledWeek } from '@/records/plan';
import type { LeaveActions, WorkoutMetadata } from '@/records/run';
import type { PlanDayReference } from '@/records/workout';
import { createDayTag } from '@/utils/dates';
import { deepMerge } from '@/utils/deepMerge';
import { holdsStill } from '@/utils/holdsStill';
import { max0 } from '@/utils/numbers';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { findPlanPosition } from '@/utils/plan/planPosition';
import { appleWatchSelectors } from './appleWatchSlice';
import { appSelectors } from './appSlice';
import { firstRunSelectors } from './firstRunSlice';
import { userSelectors } from './userSlice';

/** What an assessment run did to the level, until the runner has been told. Empty when nobody has judged it. */
interface PostAssessmentRunAction {
  action?: PostAssessmentRunActions;
  newScore?: number;
}

/** What the server judges an assessment run by. */
export interface AssessmentBenchmark {
  /** The level at which it was run. */
  score: number;
  /** 1 to 10. */
  effort: number;
  weight_in_kg?: number;
  note?: string;
}

/** What has to be known of the next plan when it becomes the current one. */
interface FuturePlanFacts {
  level: number;
  /** "yyyy-MM-dd" */
  startDay: string;
  language: TarvoLanguages;
}

export type HeldPlan = 'current' | 'next';

/** Positions in the plan count from 0; the next plan's weeks follow those of the current one. */
export interface WorkoutsPlanState {
  workouts?: PlanWeek[];
  currentDay: CurrentDay;
  /** The position (week × 7 + day) of the day on which the plan was stored. */
  firstDayIndex: number;
  planId?: number;
  isPreparingPlan: boolean;
  /** The day on which the plan starts, "yyyy-MM-dd", whatever the name says. */
  fetchDate?: string;
  /** The language of the plan's texts. */
  language?: TarvoLanguages;
  currentLevel?: number;
  currentLevelStatistics?: LevelStatistics;
  postAssessmentRunAction?: PostAssessmentRunAction;
  futurePlan: PlanWeek[] | null;
  futurePlanId: number | null;
  futurePlanFacts?: FuturePlanFacts;
  /** The week on the plan screen; null until the runner has turned to one. */
  selectedWeek: number | null;
  recheduledWeeks: (RescheduledWeek | null)[];
  /** The day, "yyyy-MM-dd", on which a reminder was last shown. */
  skippedWorkoutReminderDate?: string;
  firstRunCompletedDate?: string;
  /**
   * Counts what may have made the server's plan differ from the stored one, such as a change that was sent or a forced
   * refresh. Above 0, every refresh asks the server for that plan, until it has come.
   */
  outdated: Record<HeldPlan, number>;
  /** When the server last sent the current plan. Absent if it hasn't since the app started. */
  toldAt?: string;
}

const initialState: WorkoutsPlanState = {
  currentDay: { day: 0, week: 0 },
  firstDayIndex: 0,
  isPreparingPlan: false,
  futurePlan: null,
  futurePlanId: null,
  selectedWeek: null,
  recheduledWeeks: [],
  outdated: { current: 0, next: 0 },
};

export const WorkoutsPlanSlice = createSlice({
  name: 'workoutsPlan',
  initialState,
  reducers: {
    refreshDay: {
      prepare: (force = false) => ({ payload: force }),
      reducer({ outdated }, { payload: isForced }: PayloadAction<boolean>) {
        if (isForced) outdated.current ||= 1;
      },
    },
    /** A count, because a plan that is on its way from the server may include the last change, but not this one. */
    markOutdated: {
      /** With `isOutdated` false, a change no longer counts: it was refused, or the stored plan has it as well. */
      prepare: (plan: HeldPlan, isOutdated = true) => ({ payload: { plan, isOutdated } }),
      reducer(
        { outdated },
        { payload: { plan, isOutdated } }: PayloadAction<{ plan: HeldPlan; isOutdated: boolean }>,
      ) {
        outdated[plan] = max0(outdated[plan] + (isOutdated ? 1 : -1));
      },
    },
    checkPlanStatus: unchanged,
    refreshScheduledWorkouts: { prepare: (delayed = false) => ({ payload: delayed }), reducer: unchanged },
    scheduleWorkout: {
      prepare: (type: ActivityTypes, date: string) => ({ payload: { type, date } }),
      reducer: unchanged,
    },

    setWorkouts: {
      prepare: (workouts: PlanWeek[], planId: number, currentLevel: number, language?: TarvoLanguages) => ({
        payload: { workouts, planId, currentLevel, language },
      }),
      reducer(
        state,
        {
          payload,
        }: PayloadAction<Pick<WorkoutsPlanState, 'workouts' | 'planId' | 'currentLevel' | 'language'>>,
      ) {
        // The statistics belong to the level before.
        if (payload.currentLevel !== state.currentLevel) state.currentLevelStatistics = undefined;
        Object.assign(state, payload);
        state.isPreparingPlan = false;
        state.outdated.current = 0;
      },
    },
    /** The server has just sent the plan that is stored. */
    confirmPlan: {
      prepare: () => ({ payload: now().toISOString() }),
      reducer(state, { payload }: PayloadAction<string>) {
        state.toldAt = payload;
      },
    },
    setCurrentDay(state, { payload }: PayloadAction<CurrentDay>) {
      state.currentDay = payload;
    },
    setFirstDayIndex(state, { payload }: PayloadAction<number>) {
      state.firstDayIndex = payload;
    },
    setWorkoutsFetchDate(state, { payload }: PayloadAction<string>) {
      state.fetchDate = payload;
    },
    setPreparingPlan(state, { payload }: PayloadAction<boolean>) {
      state.isPreparingPlan = payload;
    },
    /** The runner has switched to another plan, whose weeks are still to be fetched. */
    dropPlan(state) {
      state.workouts = undefined;
      state.currentLevel = undefined;
      state.currentLevelStatistics = undefined;
      state.isPreparingPlan = false;
    },
    updateWorkout: {
      prepare: (day: number, week: number, edit: Partial<PlanDay>) => ({ payload: { day, week, edit } }),
      reducer(state, { payload }: PayloadAction<{ day: number; week: number; edit: Partial<PlanDay> }>) {
        const day = state.workouts?.[payload.week]?.[payload.day];
        if (day) deepMerge(day, payload.edit);
      },
    },
    updateStatus: {
      /** `statusId` is the id of the saved workout with which the day was done. */
      prepare: (statusId: number, attributes: PlanDayReference, status: WorkoutStatus) => ({
        payload: { attributes, status, statusId },
      }),
      reducer: unchanged,
    },
    completeToday: {
      /**
       * Takes the id of the saved run that counts as today's workout. With the `day` of the run, "yyyy-MM-dd", it
       * counts for that, even if people only say so after midnight.
       */
      prepare: (convertWorkoutId?: number, day = createDayTag()) => ({ payload: { convertWorkoutId, day } }),
      reducer: unchanged,
    },
    saveUpsellWorkout: {
      prepare: (attributes: PlanDayReference, status: WorkoutStatus) => ({ payload: { attributes, status } }),
      reducer: unchanged,
    },

    changeLevel: {
      /**
       * Without `withPopUp`, a failure isn't shown. With `force`, the plan is made anew even if the level stays the
       * same. At the end, `onDone` is called with whether the plan has that level now. If it hasn't, the screen should
       * stay open.
       */
      prepare: (
        level: number,
        trigger: LevelChangeTrigger,
        onDone?: (isChanged: boolean) => void,
        withPopUp = true,
        force = false,
        runId?: number,
      ) => ({ payload: { level, onDone, withPopUp, force, trigger, runId } }),
      reducer: unchanged,
    },
    setCurrentLevel(state, { payload }: PayloadAction<number>) {
      state.currentLevel = payload;
    },
    setCurrentLevelStatistics(state, { payload }: PayloadAction<LevelStatistics | undefined>) {
      state.currentLevelStatistics = payload;
    },
    changeTrainingPlanGroup: carries<TrainingPlanGroup>(),

    handleWorkoutMetadata: {
      prepare: (
        metadata: WorkoutMetadata,
        activityType: ActivityTypes,
        leaveActions?: LeaveActions,
        runId?: number,
      ) => ({ payload: { metadata, activityType, leaveActions, runId } }),
      reducer: unchanged,
    },
    sendAssessment: carries<AssessmentBenchmark>(),
    /** True to ask for a review as well. */
    afterAssessmentRun: carries<boolean>(),
    setPostAssessmentRunAction(state, { payload }: PayloadAction<PostAssessmentRunAction>) {
      state.postAssessmentRunAction = payload;
    },
    clearPostAssessmentRunAction(state) {
      state.postAssessmentRunAction = undefined;
    },

    getFuturePlan({ outdated }) {
      outdated.next ||= 1;
    },
    setFuturePlan(
      state,
      {
        payload,
      }: PayloadAction<Partial<Pick<WorkoutsPlanState, 'futurePlan' | 'futurePlanId' | 'futurePlanFacts'>>>,
    ) {
      state.futurePlan = payload.futurePlan ?? null;
      state.futurePlanId = payload.futurePlanId ?? null;
      state.futurePlanFacts = payload.futurePlanFacts;
      state.outdated.next = 0;
      if (state.futurePlan) return;
      state.selectedWeek = state.currentDay.week;
      state.recheduledWeeks = Array.from(
        { length: PLAN_WEEKS },
        (_, week) => state.recheduledWeeks[week] ?? null,
      );
    },
    setSelectedWeek(state, { payload }: PayloadAction<number>) {
      state.selectedWeek = payload;
    },
    setRescheduledWeeks(state, { payload }: PayloadAction<(RescheduledWeek | null)[]>) {
      state.recheduledWeeks = payload;
    },
    /** The weekdays chosen for the selected week, in ascending order. */
    rescheduleWeek: carries<number[]>(),

    setSkippedWorkoutReminderDate(state, { payload }: PayloadAction<string | undefined>) {
      state.skippedWorkoutReminderDate = payload;
    },
    setFirstRunCompletedDate(state, { payload }: PayloadAction<string>) {
      state.firstRunCompletedDate = payload;
    },
    clearWorkoutsPlanState: ({ firstDayIndex }) => ({ ...initialState, firstDayIndex }),
  },
});

export const workoutsPlanConfig: PersistConfig<WorkoutsPlanState> = {
  key: 'workoutsPlan',
  blacklist: ['selectedWeek', 'toldAt'],
};

interface WithWorkoutsPlan {
  workoutsPlan: WorkoutsPlanState;
}

const isPreparingPlan = ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.isPreparingPlan;
const getCurrentDay = ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.currentDay;
const getWorkouts = ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.workouts;
const getFuturePlan = ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.futurePlan;
const getRescheduledWeeks = ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.recheduledWeeks;
const getFirstRunCompletedDate = ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.firstRunCompletedDate;
const getSkippedWorkoutReminderDate = ({ workoutsPlan }: WithWorkoutsPlan) =>
  workoutsPlan.skippedWorkoutReminderDate;

const noStatistics: LevelStatistics = Object.freeze({});
const getCurrentLevelStatistics = ({ workoutsPlan }: WithWorkoutsPlan) =>
  workoutsPlan.currentLevelStatistics ?? noStatistics;

const getCurrentAndFuturePlan = createSelector([getWorkouts, getFuturePlan], (weeks, futureWeeks) =>
  weeks && futureWeeks?.length ? [...weeks, ...futureWeeks] : weeks,
);

/**
 * Today may lie beyond a plan that has run out; the week on the screen never does. If the chosen week is gone, it is
 * today's.
 */
const getSelectedWeek = createSelector(
  [({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.selectedWeek, getCurrentDay, getCurrentAndFuturePlan],
  (selectedWeek, today, weeks) => {
    const last = (weeks?.length || Infinity) - 1;
    return selectedWeek !== null && selectedWeek <= last ? selectedWeek : Math.min(today.week, last);
  },
);

/** While a new plan is being prepared, the days of the old one no longer hold. */
const getWeeksInForce = (state: WithWorkoutsPlan) =>
  isPreparingPlan(state) ? undefined : getWorkouts(state);

/** The first run comes before any plan, so it needs none. */
const getTodaysWorkout = createSelector(
  [userSelectors.isFirstRunCompleted, firstRunSelectors.getFirstRun, getWeeksInForce, getCurrentDay],
  (firstRunCompleted, firstRun, weeks, { week, day }): PlanDay | undefined =>
    firstRunCompleted ? (weeks?.[week]?.[day] ?? undefined) : firstRun,
);

const noWorkoutReminder: { showWorkoutReminderModal: boolean; nextWorkout?: PlanDay } = Object.freeze({
  showWorkoutReminderModal: false,
});
const noAssessmentReminder: { showAssessmentReminderModal: boolean; assessmentWorkout?: PlanDay } =
  Object.freeze({ showAssessmentReminderModal: false });

const isRun = (day: PlanDay | null): day is PlanDay =>
  day?.activityType === ActivityTypes.PLAN_RUN || day?.activityType === ActivityTypes.ASSESSMENT_RUN;

export const workoutsPlanSelectors = {
  isPreparingPlan,
  getOutdated: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.outdated,
  isToldLately: ({ workoutsPlan }: WithWorkoutsPlan) => holdsStill(workoutsPlan.toldAt),
  getCurrentDay,
  getWorkouts,
  getFuturePlan,
  getCurrentAndFuturePlan,
  getFetchDate: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.fetchDate,
  getLanguage: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.language,
  getCurrentLevel: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.currentLevel,
  getPlanId: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.planId,
  getTodaysWorkout,
  isTodayCompleted: createSelector(
    [getTodaysWorkout],
    (day) => isWorkoutDone(day) || day?.type === WorkoutDayTypes.REST,
  ),
  getWorkoutFromDayWeek:
    (day: number, week: number) =>
    (state: WithWorkoutsPlan): PlanDay | undefined =>
      getWorkouts(state)?.[week]?.[day] ?? undefined,
  /** The workout of a date, "yyyy-MM-dd". */
  getWorkoutOf: (date: string) => (state: WithWorkoutsPlan) => {
    const weeks = getWeeksInForce(state);
    const position = findPlanPosition(date, state.workoutsPlan.fetchDate, weeks);
    return position && (weeks?.[position.week]?.[position.day] ?? undefined);
  },
  getCurrentLevelStatistics,
  hasWorkouts: ({ workoutsPlan }: WithWorkoutsPlan) =>
    Boolean(workoutsPlan.workouts?.length) && workoutsPlan.currentLevel !== undefined,
  getCompletedWorkoutsCount: (state: WithWorkoutsPlan) => getCurrentLevelStatistics(state).runsCompleted ?? 0,
  /** The run tab asks for permissions only when no other dialog is due. */
  canShowPermissionDialogsInRun: createSelector(
    [appSelectors.isInDialogSetup, appSelectors.getLaunched, appleWatchSelectors.showSetupAWDialog],
    (isInDialogSetup, isLaunched, isWatchDialogDue) => !isInDialogSetup && isLaunched && !isWatchDialogDue,
  ),
  getPostAssessmentRunAction: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.postAssessmentRunAction,
  getSelectedWeek,
  getRescheduledWeeks,
  getRescheduledDaysByWeek: createSelector(
    [getRescheduledWeeks, getSelectedWeek, userSelectors.getUserData],
    (weeks, selectedWeek, { workout_days }) => weeks[selectedWeek]?.days ?? workout_days,
  ),
  getFuturePlanId: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.futurePlanId,
  getFuturePlanFacts: ({ workoutsPlan }: WithWorkoutsPlan) => workoutsPlan.futurePlanFacts,
  getFirstRunCompletedDate,
  getSkippedWorkoutReminderDate,

  /** Due on the last day on which all runs of the week still fit in, when one was missed and none has been done. */
  getShouldShowWorkoutReminderPrompt: createSelector(
    [getWeeksInForce, getCurrentDay, getSkippedWorkoutReminderDate],
    (weeks, { week, day, dateTag }, reminderDate) => {
      const days = weeks?.[week];
      if (!days || (dateTag && dateTag === reminderDate)) return noWorkoutReminder;
      if (!days.slice(0, day).some(isRun)) return noWorkoutReminder;
      const runs = days.filter(isRun);
      if (runs.some(isWorkoutDone)) return noWorkoutReminder;
      const today = days[day];
      return {
        showWorkoutReminderModal: DAYS_IN_WEEK - day === runs.length,
        nextWorkout: !today || today.type === WorkoutDayTypes.REST ? runs[0] : today,
      };
    },
  ),
  /** Due on the last day of the plan while its assessment run is still to be done. */
  getShouldShowAssessmentReminderPrompt: createSelector(
    [getWeeksInForce, getCurrentDay, getSkippedWorkoutReminderDate],
    (weeks, { week, day, dateTag }, reminderDate) => {
      const isLastDay = week === PLAN_WEEKS - 1 && day === DAYS_IN_WEEK - 1;
      if (!weeks || !isLastDay || (dateTag && dateTag === reminderDate)) return noAssessmentReminder;
      const assessmentWorkout = weeks[week]
        ?.filter(isRun)
        .find(({ activityType }) => activityType === ActivityTypes.ASSESSMENT_RUN);
      return {
        showAssessmentReminderModal: Boolean(assessmentWorkout) && !isWorkoutDone(assessmentWorkout),
        assessmentWorkout,
      };
    },
  ),
};
