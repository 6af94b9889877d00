import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { FeedbackSources } from '@/constants/feedback';
import type { UnitSystems } from '@/constants/units';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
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
  /** By path id: the finished run's and those of past runs that were looked at since it began. */
  processedRuns: Record<string, ProcessedRun>;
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
  isRunClearing: false,
  suspendInterruptions: false,
};

export const RunSlice = createSlice({
  name: 'run',
  initialState,
  reducers: {
    prepareForARun: ({ isRunClearing }) => ({ ...initialState, isRunClearing, suspendInterruptions: true }),
    clearRun(state) {
      state.suspendInterruptions = false;
    },
    leavePostRun(state, _action: PayloadAction<LeaveActions | undefined>) {
      state.suspendInterruptions = false;
    },
    setIsRunClearing(state, { payload }: PayloadAction<boolean>) {
      state.isRunClearing = payload;
    },
    clear: () => initialState,

    setCurrentRunResults(state, { payload }: PayloadAction<CurrentRunResult>) {
      state.currentRunResults = payload;
    },
    updateCurrentRunResults(state, { payload }: PayloadAction<Partial<CurrentRunResult>>) {
      state.currentRunResults = { ...state.currentRunResults, ...payload };
    },
    updateRunRawData: {
      prepare: (data: RawMetricsPatch, unitSystem: UnitSystems) => ({ payload: { data, unitSystem } }),
      reducer(state, { payload }: PayloadAction<{ data: RawMetricsPatch; unitSystem: UnitSystems }>) {
        handleRawMetricsPayload(state, payload.data, payload.unitSystem);
      },
    },
    discardRun(state) {
      state.currentRunResults = undefined;
    },

    processPath: {
      prepare: (id?: string, sections?: RunningSection[], points?: TarvoLocation[][]) => ({
        payload: { sections, id, points },
      }),
      reducer(
        { processedRuns },
        {
          payload: { id, sections },
        }: PayloadAction<{ id?: string; sections?: RunningSection[]; points?: TarvoLocation[][] }>,
      ) {
        if (!id || !sections || processedRuns[id]?.sections) return;
        processedRuns[id] = { id, sections, isProcessedElevation: false, isProcessedPath: false };
      },
    },
    updateProcessedRun: {
      prepare: (id: string, run: Partial<ProcessedRun>) => ({ payload: { id, run } }),
      reducer(state, { payload }: PayloadAction<{ id: string; run: Partial<ProcessedRun> }>) {
        const processedRun = state.processedRuns[payload.id];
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
      /** The time is in seconds. */
      prepare: (raw: RawMetricsPatch, time: number, metadata: WorkoutMetadata) => ({
        payload: { raw, time, metadata },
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
    askUserReview: (_state, _action: PayloadAction<FeedbackSources>) => {},
  },
});

export const runConfig: PersistConfig<RunState> = {
  key: 'run',
  blacklist: ['isRunClearing', 'suspendInterruptions'],
};

interface WithRun {
  run: RunState;
}

const getProcessedRun =
  (id: string) =>
  ({ run }: WithRun): ProcessedRun | undefined =>
    run.processedRuns[id];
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
