import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { addDaysToTarvoDate, parseDateOrISO, parseTarvoDate } from '@/utils/dates';

/**
 * Whether the person may have run this week, even if no day of the plan is ticked off: free runs tick nothing off, nor
 * does a first run on a day without training.
 */
export function selectMayHaveRunThisWeek(state: RootState) {
  // The latest run may not be in the history yet.
  const isFetching = selectors.ui.getOnSync.history(state).loading;
  if (!selectors.history.isFresh(state) || isFetching || selectors.run.isWaiting(state)) return true;
  const { day, dateTag } = selectors.workoutsPlan.getCurrentDay(state);
  const weekStart = addDaysToTarvoDate(dateTag, -day);
  const firstRunDate = selectors.workoutsPlan.getFirstRunCompletedDate(state);
  if (firstRunDate && firstRunDate >= weekStart) return true;
  const [lastRun] = selectors.history.getHistoryWorkouts(state);
  if (!lastRun?.completion_date) return false;
  return parseDateOrISO(lastRun.completion_date) >= parseTarvoDate(weekStart);
}
