import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { FeedbackSources } from '@/constants/feedback';
import { PAST_RUN_PREFIX } from '@/constants/run';
import type { UnitSystems } from '@/constants/units';
import { WorkoutSavingTypes } from '@/constants/workout';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type {
  CurrentRunResult,
  LeaveActions,
  PreparedRunResult,
  ProcessedRun,
  RawMetricsPatch,
  RunningSection,
  TarvoLocation,
  WorkoutMetadata,
} from '@/records/run';
import { deepMerge } from '@/utils/deepMerge';
import { handleRawMetricsPayload } from '@/utils/run/handleRawMetricsPayload';

export interface RunState {
  /** The finished run's path and sections, by path id. */
  processedRuns: Record<string, ProcessedRun>;
  /** Those of past runs that were looked at. The server has them, so they are kept in memory alone. */
  pastRuns: Record<string, ProcessedRun>;
  /** A run typed in by hand begins with its effort alone. */
  currentRunResults?: Partial<CurrentRunResult>;
  /** The last run is being cleared away: the next one waits. */
  isRunClearing: boolean;
  /** From the start of a run until the screens after it are left, nothing may come between. */
  suspendInterruptions: boolean;
}

interface RecalculatedElevation {
  gain?: number;
  sections?: RunningSection[];
  processedSections?: RunningSection[];
  units?: UnitSystems;
}

const initialState: RunState = {
  processedRuns: {},
  pastRuns: {},
  isRunClearing: false,
  suspendInterruptions: false,
};

export const RunSlice = createSlice({
  name: 'run',
  initialState,
  reducers: {
    prepareForARun: ({ isRunClearing }) => ({ ...initialState, isRunClearing, suspendInterruptions: true }),
    /** The run is saved, and other pages take over: its workflow clears all that it left, once they cover it. */
    clearRun(state) {
      state.suspendInterruptions = false;
    },
    /** The same for a person who leaves, saved or not: it leads home first. */
    leavePostRun(state, _action: PayloadAction<LeaveActions | undefined>) {
      state.suspendInterruptions = false;
    },
    /** After a restart: what was held back for the summary still is. */
    reopenSummary(state) {
      state.suspendInterruptions = true;
    },
    setIsRunClearing(state, { payload }: PayloadAction<boolean>) {
      state.isRunClearing = payload;
    },
    /** At a sign-out, at once. */
    clear: () => initialState,

    setCurrentRunResults(state, { payload }: PayloadAction<CurrentRunResult>) {
      state.currentRunResults = payload;
    },
    updateCurrentRunResults(state, { payload }: PayloadAction<Partial<CurrentRunResult>>) {
      // A sheet that closes late must not leave an effort without a run behind.
      if (!state.currentRunResults && payload.savingType !== WorkoutSavingTypes.MANUAL) return;
      state.currentRunResults = { ...state.currentRunResults, ...payload };
    },
    updateRunRawData: {
      prepare: (data: RawMetricsPatch, unitSystem: UnitSystems) => ({ payload: { data, unitSystem } }),
      reducer(state, { payload }: PayloadAction<{ data: RawMetricsPatch; unitSystem: UnitSystems }>) {
        handleRawMetricsPayload(state, payload.data, payload.unitSystem);
      },
    },
    /** The result and its path alone, as a part of the first two and for a form that is left. */
    discardRun(state) {
      state.currentRunResults = undefined;
      // Hours of points would have to be read at each start until the next run.
      state.processedRuns = {};
    },

    processPath: {
      /** Without sections, an entry that is there already is processed as far as it isn't yet. */
      prepare: (id?: string, sections?: RunningSection[], points?: TarvoLocation[][]) => ({
        payload: { sections, id, points },
      }),
      reducer(
        state,
        {
          payload: { id, sections, points },
        }: PayloadAction<{ id?: string; sections?: RunningSection[]; points?: TarvoLocation[][] }>,
      ) {
        if (!id || !sections || findProcessedRun(state, id)) return;
        const runs = id.startsWith(PAST_RUN_PREFIX) ? state.pastRuns : state.processedRuns;
        // The points are stored with the result: by now nothing else may hold them.
        runs[id] = { id, sections, points, isProcessedElevation: false, isProcessedPath: false };
      },
    },
    updateProcessedRun: {
      prepare: (id: string, run: Partial<ProcessedRun>) => ({ payload: { id, run } }),
      reducer(state, { payload }: PayloadAction<{ id: string; run: Partial<ProcessedRun> }>) {
        const processedRun = findProcessedRun(state, payload.id);
        if (!processedRun) return;
        // Paths are replaced whole: there are thousands of points, and a shorter path has none of the old ones.
        const { points, processedPoints, ...rest } = payload.run;
        if (points) processedRun.points = points;
        if (processedPoints) processedRun.processedPoints = processedPoints;
        deepMerge(processedRun, rest);
      },
    },
    processElevation: unchanged,
    recalculatedElevation: {
      /** Without arguments, the elevations stay as the phone measured them. */
      prepare: (
        gain?: number,
        sections?: RunningSection[],
        processedSections?: RunningSection[],
        units?: UnitSystems,
      ) => ({ payload: { gain, sections, processedSections, units } }),
      reducer(state, { payload }: PayloadAction<RecalculatedElevation>) {
        const { gain, sections, processedSections, units } = payload;
        if (gain) handleRawMetricsPayload(state, { elevation_gain: gain }, units);
        const processedRun = state.processedRuns[state.currentRunResults?.pathId ?? ''];
        if (!processedRun) return;
        if (sections && processedSections) deepMerge(processedRun, { sections, processedSections });
        processedRun.isProcessedElevation = true;
      },
    },

    handlePlanRunResults: unchanged,
    handleFreeRunResults: unchanged,
    saveManualFreeRun: {
      /** The time is in seconds. Entries with the same end are the same run, however often they are sent. */
      prepare: (raw: RawMetricsPatch, time: number, metadata: WorkoutMetadata, endDate?: string) => ({
        payload: { raw, time, metadata, endDate },
      }),
      reducer: unchanged,
    },
    saveActiveWorkout: {
      prepare: (metadata: WorkoutMetadata) => ({ payload: { metadata } }),
      reducer: unchanged,
    },
    savePreparedWorkout: {
      prepare: (
        metadata: WorkoutMetadata,
        results: PreparedRunResult,
        sections: RunningSection[],
        points: TarvoLocation[][],
        onFinishAction?: UnknownAction,
      ) => ({ payload: { metadata, sections, results, onFinishAction, points } }),
      reducer: unchanged,
    },
    saveRunningPoints: {
      /** Each list of points belongs to the saved run at its place. */
      prepare: (points: TarvoLocation[][], savedRuns: { id: number }[]) => ({
        payload: { points, savedRuns },
      }),
      reducer: unchanged,
    },
    handleFirstRunMetadata: {
      prepare: (levelChange: number, leaveActions?: LeaveActions, runId?: number, withStreaks = true) => ({
        payload: { levelChange, leaveActions, withStreaks, runId },
      }),
      reducer: unchanged,
    },
    askUserReview: carries<FeedbackSources>(),
  },
});

export const runConfig: PersistConfig<RunState> = {
  key: 'run',
  blacklist: ['pastRuns', 'isRunClearing', 'suspendInterruptions'],
};

const findProcessedRun = ({ processedRuns, pastRuns }: RunState, id: string): ProcessedRun | undefined =>
  processedRuns[id] ?? pastRuns[id];

interface WithRun {
  run: RunState;
}

const getProcessedRun =
  (id: string) =>
  ({ run }: WithRun): ProcessedRun | undefined =>
    findProcessedRun(run, id);
const getCurrentRunResult = ({ run }: WithRun) => run.currentRunResults;
const getCurrentRunResultProcessedRun = (state: WithRun) =>
  getProcessedRun(getCurrentRunResult(state)?.pathId ?? '')(state);

export const runSelectors = {
  getProcessedRuns: ({ run }: WithRun) => run.processedRuns,
  getProcessedRun,
  /** Only once its path is ready to be drawn. */
  getValidProcessedRun: (id: string) => (state: WithRun) => {
    const run = getProcessedRun(id)(state);
    return run?.isProcessedPath ? run : undefined;
  },
  getCurrentRunResult,
  /** A finished run waits on its summary. */
  needsSaving: (state: WithRun) => {
    const { savingType, isSaved } = getCurrentRunResult(state) ?? {};
    return savingType === WorkoutSavingTypes.WORKOUT && !isSaved;
  },
  getCurrentRunResultProcessedRun,
  getCurrentRunResultsEffort: (state: WithRun) => getCurrentRunResult(state)?.effort,
  isRunClearing: ({ run }: WithRun) => run.isRunClearing,
  needsElevationProcessing: (state: WithRun) => {
    const run = getCurrentRunResultProcessedRun(state);
    return Boolean(run) && !run?.isProcessedElevation && !run?.isProcessingElevation;
  },
  isElevationReady: (state: WithRun) => {
    const run = getCurrentRunResultProcessedRun(state);
    return !run?.isProcessingElevation || run.isProcessedElevation;
  },
  getSuspendInterruptions: ({ run }: WithRun) => run.suspendInterruptions,
};
