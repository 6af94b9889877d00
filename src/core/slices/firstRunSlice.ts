import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import type { RunTypes } from '@/constants/workout';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { CalendarEvent } from '@/records/calendar';
import type { PlanDay } from '@/records/plan';
import { isBeforeToday } from '@/utils/dates';
import { adjustFirstRunType, adjustFirstRunWorkoutDuration } from '@/utils/plan/firstRun';
import { permissionsSelectors } from './permissionsSlice';

export interface FirstRunState {
  /** The workout of the first run, until that is completed. */
  firstRun?: PlanDay;
  /** True while the first run is saved, but its day in the plan isn't ticked yet. */
  pendingFirstRunCompletion: boolean;
  /** The server's id of the saved first run. An assessment in front of the camera has none. */
  pendingRunId?: number;
  /** The level that fits how the first run went. It is kept until the server has made a plan for it. */
  earnedLevel?: number;
  /** The event of the first run in the phone's calendar. */
  scheduledFirstRun?: CalendarEvent;
  /** The date of the first run that the server knows. */
  scheduledBEFirstRunDate?: string;
  /**
   * True if somebody has opened the assessment in front of the camera, and left it without a result. From then on they
   * are offered the ordinary first run.
   */
  isMLAssessmentLeft?: boolean;
}

const initialState: FirstRunState = { pendingFirstRunCompletion: false };

/** The run's id is needed until its day in the plan is ticked, and the plan for the earned level has come. */
function forgetFinishedRun(state: FirstRunState) {
  if (!state.pendingFirstRunCompletion && state.earnedLevel === undefined) state.pendingRunId = undefined;
}

export const FirstRunSlice = createSlice({
  name: 'firstRun',
  initialState,
  reducers: {
    tryCreateFirstRun: { prepare: (force = false) => ({ payload: force }), reducer: unchanged },
    setFirstRun: (state, { payload }: PayloadAction<PlanDay | undefined>) => ({
      ...state,
      firstRun: payload,
    }),
    /** In seconds. */
    updateDuration(state, { payload }: PayloadAction<number>) {
      if (state.firstRun) adjustFirstRunWorkoutDuration(state.firstRun, payload);
    },
    updateRunType(state, { payload }: PayloadAction<RunTypes>) {
      if (state.firstRun) adjustFirstRunType(state.firstRun, payload);
    },

    setPendingFirstRunCompletion(state, { payload }: PayloadAction<boolean>) {
      state.pendingFirstRunCompletion = payload;
      forgetFinishedRun(state);
    },
    setPendingRunId(state, { payload }: PayloadAction<number | undefined>) {
      state.pendingRunId = payload;
    },
    setEarnedLevel(state, { payload }: PayloadAction<number | undefined>) {
      state.earnedLevel = payload;
      forgetFinishedRun(state);
    },
    setScheduledFirstRun(state, { payload }: PayloadAction<CalendarEvent | undefined>) {
      state.scheduledFirstRun = payload;
    },
    setScheduledBEFirstRunDate(state, { payload }: PayloadAction<string | undefined>) {
      state.scheduledBEFirstRunDate = payload;
    },
    tryRescheduleRunFromBE: carries<string>(),
    checkScheduledFirstRun: unchanged,

    markFirstRunCompleted: {
      /** `id` is that of the run's path, or "ml_assessment". Without an `endDate`, the run has just ended. */
      prepare: (id: string, endDate?: string) => ({ payload: id, meta: { endDate } }),
      reducer: unchanged,
    },
    /** In steps a minute. */
    markMLAssessmentCompleted: carries<number>(),
    markMLAssessmentLeft(state) {
      state.isMLAssessmentLeft = true;
    },
    clear: () => initialState,
  },
});

export const firstRunReducerConfig: PersistConfig<FirstRunState> = { key: 'firstRun' };

interface WithFirstRun {
  firstRun: FirstRunState;
}

const getCalendarStatus = permissionsSelectors.getStatus(PermissionIds.CALENDAR);
const isCalendarRefused = permissionsSelectors.isPermissionRefused(PermissionIds.CALENDAR);

export const firstRunSelectors = {
  getFirstRun: ({ firstRun }: WithFirstRun) => firstRun.firstRun,
  isPendingFirstRunCompletion: ({ firstRun }: WithFirstRun) => firstRun.pendingFirstRunCompletion,
  getPendingRunId: ({ firstRun }: WithFirstRun) => firstRun.pendingRunId,
  getEarnedLevel: ({ firstRun }: WithFirstRun) => firstRun.earnedLevel,
  /**
   * Whether the result of an assessment in front of the camera isn't at the server yet. It is sent as a level, not as a
   * run.
   */
  isAssessmentUnsaved: ({ firstRun: { earnedLevel, pendingRunId } }: WithFirstRun) =>
    earnedLevel !== undefined && pendingRunId === undefined,
  isMLAssessmentLeft: ({ firstRun }: WithFirstRun) => firstRun.isMLAssessmentLeft === true,
  getScheduledFirstRun: ({ firstRun }: WithFirstRun) => firstRun.scheduledFirstRun,
  getScheduledBEFirstRunDate: ({ firstRun }: WithFirstRun) => firstRun.scheduledBEFirstRunDate,
  /**
   * The date in the phone's calendar, where the person may have moved it. If the app can't read the calendar any more,
   * or there is none, as in a browser, the server's date counts. Undefined once that day has passed.
   */
  getScheduledFirstRunDate: (state: WithFirstRun & Parameters<typeof getCalendarStatus>[0]) => {
    const { scheduledFirstRun, scheduledBEFirstRunDate } = state.firstRun;
    const isHidden = isCalendarRefused(state) || getCalendarStatus(state) === PermissionStatus.UNAVAILABLE;
    const date = (isHidden && scheduledBEFirstRunDate) || scheduledFirstRun?.startDate;
    return date && !isBeforeToday(date) ? date : undefined;
  },
  /** Seconds; 0 without a first run. */
  getFirstRunDuration: ({ firstRun }: WithFirstRun) =>
    firstRun.firstRun?.workouts.workout?.exercises[0]?.duration ?? 0,
};
