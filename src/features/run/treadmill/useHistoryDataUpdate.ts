import { useMutation } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { createRequestError } from '@/api/createRequestError';
import { queryClient } from '@/api/queryClient';
import { getGoalProgressQueryKey, getHistoryWorkoutKey } from '@/api/queryKeys';
import { LocationModes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { goBackFrom } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { HistoryData } from '@/records/history';
import type { RawMetrics } from '@/records/run';

/** What a treadmill has shown. */
export interface TreadmillValues
  extends Pick<RawMetrics, 'distance' | 'pace' | 'elevation_gain' | 'calories'> {
  totalTime: number;
}

/** Takes the figures of the treadmill screen over, into a saved workout or the run just finished, and goes back. */
export function useHistoryDataUpdate() {
  const dispatch = useDispatch();
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const { mutate, isPending: isLoading } = useMutation({
    mutationFn: saveEdit,
    onSuccess: (_reply, { id, free_run_id, time_spent, runs }) => {
      const [{ distance, pace, elevation_gain }] = runs;
      dispatch(actions.history.correctRun({ id, time_spent, distance, pace, elevation_gain }));
      queryClient.invalidateQueries({ queryKey: getHistoryWorkoutKey(id, free_run_id) });
      queryClient.invalidateQueries({ queryKey: getGoalProgressQueryKey(group) });
      dispatch(actions.history.refreshHistoryRuns());
    },
    meta: { isReported: true, fallback: 'unexpected_history' },
  });

  function updateHistoryData(values: TreadmillValues, historyData?: HistoryData) {
    if (historyData) {
      mutate(toEditedWorkout(values, historyData), { onSuccess: goBack });
      return;
    }
    dispatch(actions.run.updateRunRawData(values, unitSystem));
    goBack();
  }
  return { updateHistoryData, isLoading };
}

/** By the time the server answers, another screen can be in front. */
const goBack = () => goBackFrom(Routes.TreadmillDataInput);

type EditedWorkout = ReturnType<typeof toEditedWorkout>;

async function saveEdit({ workout_status_id, ...fields }: EditedWorkout) {
  if (workout_status_id === undefined) throw createRequestError('The workout has no id');
  return accepted(Api.updateHistoryWorkout({ ...fields, workout_status_id }));
}

function toEditedWorkout(values: TreadmillValues, historyData: HistoryData) {
  const { elevation_gain, distance, pace, totalTime, calories } = values;
  return {
    ...historyData,
    calories,
    workout_status_id: historyData.workoutId,
    time_spent: totalTime,
    runs: [
      {
        elevation_gain,
        distance,
        pace: String(pace),
        total_time: totalTime,
        id: historyData.runId,
        mode: LocationModes.TREADMILL,
      },
    ] as const,
  };
}
