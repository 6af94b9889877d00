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
import { networkSelectors } from './networkSlice';

export interface RunState {
  /** The finished run's path and sections, by path id. */
  processedRuns: Record<string, ProcessedRun>;
  /**
   * The same for past runs that were opened in the history. They aren't stored on the phone, because the server has
   * them.
   */
  pastRuns: Record<string, ProcessedRun>;
  /** Of a run that is typed in by hand, there is only the effort at first. */
  currentRunResults?: Partial<CurrentRunResult>;
  /** True while the last run is being cleared away. The next run waits until then. */
  isRunClearing: boolean;
  /**
   * True from the start of a run until the screens after it are closed. Until then, no dialog and no link may interrupt
   * the person.
   */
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
    /**
     * For a saved run that is followed by the pages of the streak. Once they cover the screen, `leavePostRunSaga`
     * clears what the run has left.
     */
    clearRun(state) {
      state.suspendInterruptions = false;
    },
    /**
     * For a person who leaves a run, saved or not. `leavePostRunSaga` first goes back to the home screen, and then
     * clears what the run has left.
     */
    leavePostRun(state, _action: PayloadAction<LeaveActions | undefined>) {
      state.suspendInterruptions = false;
    },
    /** For a finished run that isn't saved yet when the app starts again. Nothing may interrupt its summary. */
    reopenSummary(state) {
      state.suspendInterruptions = true;
    },
    setIsRunClearing(state, { payload }: PayloadAction<boolean>) {
      state.isRunClearing = payload;
    },
    /** For a sign-out: clears everything at once. */
    clear: () => initialState,

    setCurrentRunResults(state, { payload }: PayloadAction<CurrentRunResult>) {
      state.currentRunResults = payload;
    },
    updateCurrentRunResults(state, { payload }: PayloadAction<Partial<CurrentRunResult>>) {
      // The sheet for the effort may close when the run has already been cleared. Its effort alone would look like a
      // run.
      if (!state.currentRunResults && payload.savingType !== WorkoutSavingTypes.MANUAL) return;
      state.currentRunResults = { ...state.currentRunResults, ...payload };
    },
    updateRunRawData: {
      prepare: (data: RawMetricsPatch, unitSystem: UnitSystems) => ({ payload: { data, unitSystem } }),
      reducer(state, { payload }: PayloadAction<{ data: RawMetricsPatch; unitSystem: UnitSystems }>) {
        handleRawMetricsPayload(state, payload.data, payload.unitSystem);
      },
    },
    /**
     * Clears only the result and its path. `clearRun` and `leavePostRun` do this as well, and so does a form for a run
     * that is closed without saving.
     */
    discardRun(state) {
      state.currentRunResults = undefined;
      // Otherwise the points of a long run would be read at each start of the app, until the next run.
      state.processedRuns = {};
    },

    processPath: {
      /**
       * Without `sections`, the run with this id must be there already. What isn't processed yet is done now: after a
       * restart, for example.
       */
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
        // The points are kept here as well: once a free run has ended, the location slice has none any more.
        runs[id] = { id, sections, points, isProcessedElevation: false, isProcessedPath: false };
      },
    },
    updateProcessedRun: {
      prepare: (id: string, run: Partial<ProcessedRun>) => ({ payload: { id, run } }),
      reducer(state, { payload }: PayloadAction<{ id: string; run: Partial<ProcessedRun> }>) {
        const processedRun = findProcessedRun(state, payload.id);
        if (!processedRun) return;
        // Paths are replaced, not merged. They have thousands of points, and a shorter path would keep the last ones of
        // the old path.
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
      /** `time` is in seconds. If a run is sent twice with the same `endDate`, it counts once. */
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
      /** The first list of points belongs to the first saved run, the second list to the second run, and so on. */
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
  /** Undefined until its path can be drawn. */
  getValidProcessedRun: (id: string) => (state: WithRun) => {
    const run = getProcessedRun(id)(state);
    return run?.isProcessedPath ? run : undefined;
  },
  getCurrentRunResult,
  /** Whether there is a finished run that the person hasn't saved yet. */
  needsSaving: (state: WithRun) => {
    const { savingType, isSaved } = getCurrentRunResult(state) ?? {};
    return savingType === WorkoutSavingTypes.WORKOUT && !isSaved;
  },
  /** Whether a run is saved on the phone alone, because the server couldn't take it yet. */
  isWaiting: (state: Parameters<typeof networkSelectors.getCachedNetworkActions>[0]) =>
    networkSelectors.getUnsent(RunSlice.actions.savePreparedWorkout.match)(state).length > 0,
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
