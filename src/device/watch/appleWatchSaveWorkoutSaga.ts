import { call, fork, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { watchLink } from '@/platform/watchLink';
import type { WatchReports } from '@/platform/watchLink.types';
import type { RunningSection, TarvoLocation } from '@/records/run';
import type { AWRun } from '@/records/watch';
import { convertDifficultyIndexToEffort } from '@/utils/plan/convertDifficultyIndexToEffort';
import { readField } from '@/utils/readField';
import { AppleWatchEvents } from './AppleWatchEvents';
import {
  convertAWPlanRunToRunningSections,
  convertAWPlanRunToSingleRunningSection,
  convertAWRunToRunningSection,
} from './convertAWRun';
import { createPreparedResults } from './createPreparedResults';
import { followWatch } from './followWatch';
import { readWatchRun } from './readWatchRun';

/**
 * Saves runs that were recorded on the watch. Each is converted as soon as it comes, because it belongs to the plan of
 * that moment. If a run comes twice, it is still saved only once.
 */
export function* appleWatchSaveWorkoutSaga() {
  yield* takeEvery(actions.appleWatch.handleIncomingWorkoutFile, endingFailures(handleIncomingWorkoutFile));
  yield* takeEvery(actions.appleWatch.completeFreeRun, endingFailures(handleCompleteFreeRun));
  yield* takeEvery(actions.appleWatch.completePlanRun, endingFailures(handleCompletePlanRun));
  yield* fork(followWatch('userInfo', handleUserInfo));
  yield* fork(followWatch('files', handleFiles));
}

function* handleUserInfo(entries: WatchReports['userInfo']): SagaGenerator<void> {
  for (const entry of entries) yield* call(endingFailures(handleEntry), entry);
}

function* handleEntry(entry: unknown): SagaGenerator<void> {
  const { BREADCRUMB, COMPLETE_FREE_RUN, COMPLETE_PLAN_RUN } = AppleWatchEvents;
  const event = [BREADCRUMB, COMPLETE_FREE_RUN, COMPLETE_PLAN_RUN].find((name) => readField(entry, name));
  if (event === BREADCRUMB) leaveBreadcrumb(String(readField(entry, event)));
  else if (event) yield* put(readWatchRun(event, readField(entry, event)));
}

function* handleFiles(files: WatchReports['files']): SagaGenerator<void> {
  for (const file of files) yield* put(actions.appleWatch.handleIncomingWorkoutFile(file));
}

/** Read at once, because the phone may clear the file away. */
function* handleIncomingWorkoutFile({
  payload: { file },
}: ReturnType<typeof actions.appleWatch.handleIncomingWorkoutFile>): SagaGenerator<void> {
  const text = yield* call(async () => watchLink?.readFile(file.url));
  yield* put(readWatchRun(file.metadata.event, parse(text)));
}

/**
 * Undefined if the text is cut off. The parser's own error would quote the text, and crash reports must not say where
 * somebody ran.
 */
function parse(text = ''): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function* handleCompleteFreeRun({
  payload: { freeRun },
}: ReturnType<typeof actions.appleWatch.completeFreeRun>): SagaGenerator<void> {
  leaveBreadcrumb('Watch free run received');
  const { sections, points } = convertAWRunToRunningSection(freeRun);
  yield* call(save, freeRun, ActivityTypes.FREE_RUN, [sections], [points]);
}

function* handleCompletePlanRun({
  payload: { planRun },
}: ReturnType<typeof actions.appleWatch.completePlanRun>): SagaGenerator<void> {
  leaveBreadcrumb('Watch plan run received');
  try {
    if (planRun.activityType === ActivityTypes.FIRST_RUN) {
      const { sections, points } = convertAWPlanRunToSingleRunningSection(planRun);
      yield* call(save, planRun, planRun.activityType, [sections], [points]);
    } else {
      const { sections, points } = convertAWPlanRunToRunningSections(planRun);
      yield* call(save, planRun, planRun.activityType, sections, points);
    }
    leaveBreadcrumb('Watch plan run prepared');
  } catch (error) {
    leaveBreadcrumb(`Watch plan run errored ${readField(error, 'message')}`);
    throw error;
  }
}

function* save(
  run: AWRun,
  activityType: ActivityTypes,
  sections: RunningSection[],
  points: TarvoLocation[][],
): SagaGenerator<void> {
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  const planId = yield* select(selectors.workoutsPlan.getPlanId);
  const results = createPreparedResults(run, activityType, { startDay, planId });
  const metadata = { effort: convertDifficultyIndexToEffort(run.difficulty) };
  yield* put(actions.run.savePreparedWorkout(metadata, results, sections, points));
}

const leaveBreadcrumb = (text: string) => Analytics.maybeLeaveBreadcrumb(text, 'apple-watch');
