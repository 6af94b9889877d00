import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
import type { RunTypes } from '@/constants/workout';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { CalendarEvent } from '@/records/calendar';
import type { PlanDay } from '@/records/plan';
import { adjustFirstRunType, adjustFirstRunWorkoutDuration } from '@/utils/plan/firstRun';
import { permissionsSelectors } from './permissionsSlice';

export interface FirstRunState {
  /** Held while the first run is not completed. */
  firstRun?: PlanDay;
  /** The first run is saved, but the plan has not taken it in yet. */
  pendingFirstRunCompletion: boolean;
  /** The run that was saved; a body assessment has none. */
  pendingRunId?: number;
  /** The level that the first run speaks for, until the server has made a plan of it. */
  earnedLevel?: number;
  /** The first run in the phone's calendar. */
  scheduledFirstRun?: CalendarEvent;
  /** The first run in the server's schedule. */
  scheduledBEFirstRunDate?: string;
  /** Somebody has seen the body assessment and has no result: from then on they are offered the ordinary first run. */
  isMLAssessmentLeft?: boolean;
}

const initialState: FirstRunState = { pendingFirstRunCompletion: false };

/** Both the day in the plan and the level that was earned belong to it. */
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
    /** Seconds. */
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
      /** The id of the run's path, or "ml_assessment". Without the moment at which it ended, that is now. */
      prepare: (id: string, endDate?: string) => ({ payload: id, meta: { endDate } }),
      reducer: unchanged,
    },
    /** Steps a minute. */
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
const hiddenCalendars: (PermissionStatus | undefined)[] = [
  PermissionStatus.BLOCKED,
  PermissionStatus.UNAVAILABLE,
];

export const firstRunSelectors = {
  getFirstRun: ({ firstRun }: WithFirstRun) => firstRun.firstRun,
  isPendingFirstRunCompletion: ({ firstRun }: WithFirstRun) => firstRun.pendingFirstRunCompletion,
  getPendingRunId: ({ firstRun }: WithFirstRun) => firstRun.pendingRunId,
  getEarnedLevel: ({ firstRun }: WithFirstRun) => firstRun.earnedLevel,
  /** The server learns of a first run in front of the camera by its level alone, and hasn't yet. */
  isAssessmentUnsaved: ({ firstRun: { earnedLevel, pendingRunId } }: WithFirstRun) =>
    earnedLevel !== undefined && pendingRunId === undefined,
  isMLAssessmentLeft: ({ firstRun }: WithFirstRun) => firstRun.isMLAssessmentLeft === true,
  getScheduledFirstRun: ({ firstRun }: WithFirstRun) => firstRun.scheduledFirstRun,
  getScheduledBEFirstRunDate: ({ firstRun }: WithFirstRun) => firstRun.scheduledBEFirstRunDate,
  /** A calendar that the app can't read any more may have moved the event unseen, and a browser has none. */
  getScheduledFirstRunDate: (state: WithFirstRun & Parameters<typeof getCalendarStatus>[0]) => {
    const { scheduledFirstRun, scheduledBEFirstRunDate } = state.firstRun;
    const isHidden = hiddenCalendars.includes(getCalendarStatus(state));
    return (isHidden && scheduledBEFirstRunDate) || scheduledFirstRun?.startDate;
  },
  /** Seconds; 0 without a first run. */
  getFirstRunDuration: ({ firstRun }: WithFirstRun) =>
    firstRun.firstRun?.workouts.workout?.exercises[0]?.duration ?? 0,
};
