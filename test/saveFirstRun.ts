import { actions } from '../src/core/actions';
import type { PlanApp } from './startPlanApp';

/** Saves a first run that ended at `endDate`. */
export function saveFirstRun({ dispatch }: PlanApp, effort: number, endDate = new Date().toISOString()) {
  const raw = { distance: 1500, trackingTime: 600, pace: 2.5, elevation_gain: 0, calories: 80 };
  dispatch(
    actions.run.setCurrentRunResults({
      pathId: endDate,
      raw,
      formated: { distance: '', trackingTime: '', pace: '', elevation: '', calories: '' },
      timestamp: endDate,
      startDate: endDate,
      endDate,
      totalTime: 600,
      activityType: 'firstRun',
      attributes: { name: 'First run', device: 'app', mode: 'treadmill' },
      runType: 'run',
      savingType: 'workout',
    }),
  );
  dispatch(actions.run.saveActiveWorkout({ effort }));
}
