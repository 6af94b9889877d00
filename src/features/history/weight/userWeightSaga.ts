import type { Action } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import { call, put, type SagaGenerator, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { queryClient } from '@/api/queryClient';
import { getGoalProgressQueryKey } from '@/api/queryKeys';
import { TarvoAlertTypes } from '@/constants/alerts';
import { UnitSystems } from '@/constants/units';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { getScreenKey, goBack } from '@/navigation/navigationService';
import type { WeightEntry } from '@/records/user';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import {
  dayDifferenceFromNowInFormatNotAbsolute,
  parseDateOrISO,
  tarvoUTCToDate,
  toTarvoDate,
  toTarvoUTCDate,
} from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { safeLbToKg } from '@/utils/unitConversion';
import { getWeightDay } from './weightPeriods';

const { fetchWeightEntries } = actions.user;
const isForEmptyLog = (action: Action) => fetchWeightEntries.match(action) && action.payload;
const isForAnyLog = (action: Action) => fetchWeightEntries.match(action) && !action.payload;

/** Keeps the log of the person's weight in step with the server, and adds to it. */
export function* userWeightSaga() {
  yield* takeEvery(isForEmptyLog, fetchIfEmpty);
  yield* takeLatest(isForAnyLog, untilSignedOut(handleFetchWeight));
  yield* takeLatest(actions.user.updateWeight, untilSignedOut(handleUpdateWeight));
}

/**
 * For `fetchWeightEntries(true)`, which only fetches a log that is missing. With `false` the log is always fetched, and
 * a fetch that is under way is given up.
 */
function* fetchIfEmpty() {
  if ((yield* select(selectors.user.getWeightEntries)).length === 0) yield* put(fetchWeightEntries(false));
}

/**
 * If the phone has a log already, it is refreshed silently: nothing shows that it is loading, and a failure isn't told.
 */
function* handleFetchWeight(): SagaGenerator<void> {
  const isEmpty = (yield* select(selectors.user.getWeightEntries)).length === 0;
  if (isEmpty) yield* put(actions.ui.setOnSync.weight());
  try {
    const { data: log } = yield* askUntilCurrent(Api.getWeightEntries, findWhatMatters);
    handleApiError(log, 'unexpected_get_weight');
    yield* call(storeLog, log.map(toEntry));
  } catch (error) {
    yield* put(
      isEmpty
        ? actions.ui.handleError(error, 'unexpected_get_weight', TarvoAlertTypes.UNASKED)
        : actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)),
    );
  } finally {
    if (isEmpty) yield* put(actions.ui.setOnSync.weight(false));
  }
}

const findWhatMatters = (state: RootState) => [selectors.user.getWeightEntries(state)];

const toEntry = ({ weight, date }: { weight: number; date: string }): WeightEntry => ({
  value: weight,
  date: tarvoUTCToDate(date).toISOString(),
});

/** The newest weight is also the one in the profile. */
function* storeLog(entries: WeightEntry[]): SagaGenerator<void> {
  const [newest] = entries;
  if (!newest) return;
  yield* put(actions.user.setWeightEntries(entries));
  yield* put(actions.user.manuallyUpdateUser({ weight: newest.value }));
}

function* handleUpdateWeight({
  payload: { weight, localDate },
}: ReturnType<typeof actions.user.updateWeight>): SagaGenerator<void> {
  const screen = getScreenKey();
  yield* put(actions.ui.setOnSync.weight());
  try {
    const units = yield* select(selectors.user.getUnitSystem);
    const kilograms = units === UnitSystems.IMPERIAL ? safeLbToKg(weight) : weight;
    const day = localDate ? toTarvoUTCDate(parseDateOrISO(localDate)) : toTarvoDate(now());
    const { data: reply } = yield* call(Api.updateWeight, kilograms, day);
    handleApiError(reply, 'unexpected_update_weight');

    const earlier = yield* select(selectors.user.getWeightEntries);
    reportChange(earlier, kilograms);
    // Stored at once. The profile and the whole log are fetched below, but that may fail.
    yield* call(storeLog, withEntry(earlier, toEntry({ weight: kilograms, date: day })));
    const group = yield* select(selectors.user.getTrainingPlanGroup);
    queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
    if (getScreenKey() === screen) goBack();
    yield* put(actions.user.refreshUser(true));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_update_weight'));
  } finally {
    yield* put(actions.ui.setOnSync.weight(false));
  }
}

/** Days within which somebody counts as weighing themselves regularly. */
const regularly = 14;

/** Reports whether the person has gained or lost weight since the first entry of the log. */
function reportChange(log: readonly WeightEntry[], kilograms: number) {
  const first = log.at(-1)?.value;
  const isRegular = log.some(
    (entry) => dayDifferenceFromNowInFormatNotAbsolute(getWeightDay(entry)) < regularly,
  );
  if (!first || !isRegular) return;
  if (kilograms - first >= 1) Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_INCREASED);
  if (kilograms < first) Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_DECREASED);
}

/** A day has one weight. */
const withEntry = (log: readonly WeightEntry[], entry: WeightEntry) =>
  [entry, ...log.filter(({ date }) => date !== entry.date)].sort((a, b) => b.date.localeCompare(a.date));
