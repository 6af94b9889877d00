import { now } from '@zuroruride/ru-duzav/time';
import { subSeconds } from 'date-fns';
import { call, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import {
  ActivityTypes,
  LocationModes,
  RunTypes,
  WorkoutDevices,
  WorkoutSavingTypes,
} from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { t } from '@/locales';
import type { CurrentRunResult, RawMetrics } from '@/records/run';
import { aggregateResultsToRawMetrics } from '@/utils/run/aggregateResultsToRawMetrics';
import { formatRawMetrics } from '@/utils/run/formatRawMetrics';
import { getLocationMode } from '@/utils/run/getLocationMode';
import {
  DEFAULT_RAW_METRICS,
  makeRunningSectionFromRawMetrics,
  makeRunningSectionsAndRawMetricsFromFreeRun,
  makeRunningSectionsFromResults,
  type SectionsWithPoints,
} from '@/utils/run/runningSections';
import { prepareRunningSplit } from './prepareRunningSplit';

/**
 * Turns a finished run into the result that its summary shows. Nothing here waits, so storage writes all of it at once:
 * the app may be killed at any moment, and then finds either the run or its result, never both or neither. The long
 * work on the path follows.
 */
export function* runResultsSaga() {
  yield* takeEvery(actions.run.handlePlanRunResults, endingFailures(handlePlanRunResults));
  yield* takeEvery(actions.run.handleFreeRunResults, endingFailures(handleFreeRunResults));
  yield* takeEvery(actions.run.saveManualFreeRun, endingFailures(handleSaveManualFreeRun));
}

function* handlePlanRunResults(): SagaGenerator<void> {
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  if (!workout) return;
  const { activityType, attributes, runType } = workout;
  const results = yield* select(selectors.workouts.getWorkoutResults);
  const run = yield* select(selectors.location.getTrackableRun);
  const weight = yield* select(selectors.user.getWeight);
  const totalTime = yield* select(selectors.workouts.getCurrentWorkoutTime);
  const raw = aggregateResultsToRawMetrics(results, weight);
  yield* call(
    storeResult,
    { raw, totalTime, activityType, attributes, runType, savingType: WorkoutSavingTypes.WORKOUT },
    makeRunningSectionsFromResults(results, run, weight),
    (yield* select(selectors.workouts.getLastReading)) ?? run?.lastUpdateDate,
  );
}

function* handleFreeRunResults(): SagaGenerator<void> {
  const totalTime = yield* select(selectors.freeRun.getTime);
  const metrics = yield* select(selectors.location.getCurrentTrackablesMetrics);
  const run = yield* select(selectors.location.getTrackableRun);
  // Pressed twice, Stop must not put an empty run in the place of the one just finished.
  if (!totalTime && !run) return;
  const weight = yield* select(selectors.user.getWeight);
  const splits = yield* select(selectors.freeRun.collectSplits);
  const isOnTreadmill = yield* select(selectors.user.getUseTreadmill);
  const { raw, ...path } = makeRunningSectionsAndRawMetricsFromFreeRun(
    metrics,
    run,
    totalTime,
    weight,
    splits,
  );
  const result = {
    ...asFreeRun(WorkoutDevices.APP, getLocationMode(isOnTreadmill)),
    raw,
    totalTime,
    splits: (raw.splits ?? []).map(prepareRunningSplit),
    savingType: WorkoutSavingTypes.WORKOUT,
  };
  const endDate = (yield* select(selectors.freeRun.getLastReading)) ?? run?.lastUpdateDate;
  yield* call(storeResult, result, path, endDate);
  yield* put(actions.freeRun.setTime(0));
  yield* put(actions.location.clearTrackable(true));
}

function* handleSaveManualFreeRun({
  payload: { raw: figures, time, metadata, endDate },
}: ReturnType<typeof actions.run.saveManualFreeRun>): SagaGenerator<void> {
  const raw: RawMetrics = { ...DEFAULT_RAW_METRICS, ...figures };
  const result = {
    ...asFreeRun(WorkoutDevices.MANUAL, LocationModes.TREADMILL),
    raw,
    totalTime: time,
    effort: metadata.effort,
    savingType: WorkoutSavingTypes.MANUAL,
  };
  const { sections, points } = makeRunningSectionFromRawMetrics(raw, time);
  yield* call(storeResult, result, { sections: [sections], points }, endDate);
  yield* put(actions.run.saveActiveWorkout(metadata));
}

const asFreeRun = (device: WorkoutDevices, mode: LocationModes) => ({
  activityType: ActivityTypes.FREE_RUN,
  attributes: { name: t('runView:freeRun'), device, mode },
  runType: RunTypes.RUN,
});

type Figures = Omit<CurrentRunResult, 'pathId' | 'formated' | 'timestamp' | 'startDate' | 'endDate'>;

function* storeResult(
  figures: Figures,
  { sections, points }: SectionsWithPoints,
  endDate = now().toISOString(),
) {
  const units = yield* select(selectors.user.getUnitSystem);
  const kind = figures.activityType === ActivityTypes.FREE_RUN ? 'FREE_RUN' : 'RUN';
  const pathId = `${kind}_${Date.parse(endDate)}`;
  const startDate = subSeconds(endDate, figures.totalTime).toISOString();
  const formated = formatRawMetrics(figures.raw, units);
  yield* put(
    actions.run.setCurrentRunResults({
      ...figures,
      pathId,
      formated,
      timestamp: endDate,
      startDate,
      endDate,
    }),
  );
  yield* put(actions.run.processPath(pathId, sections, points));
}
