import { now } from '@zuroruride/ru-duzav/time';
import { useCallback, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { actions } from '@/core/actions';
import type { RawMetricsPatch, WorkoutMetadata } from '@/records/run';

/** Saves a run that was typed in. One form is one run: sent again after a failure, it doesn't count twice. */
export function useManualWorkoutSave() {
  const dispatch = useDispatch();
  const endDate = useRef<string>(undefined);

  const onManualFreeRunSave = useCallback(
    ({ totalTime = 0, ...figures }: RawMetricsPatch, metadata: WorkoutMetadata) => {
      endDate.current ??= now().toISOString();
      const raw = { ...figures, trackingTime: totalTime };
      dispatch(actions.run.saveManualFreeRun(raw, totalTime, metadata, endDate.current));
    },
    [dispatch],
  );
  return { onManualFreeRunSave };
}
