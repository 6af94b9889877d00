import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { useFeatureToggle } from '@/analytics/useFeatureToggle';
import {
  Button,
  ButtonTypes,
  FetchLoader,
  HandledScrollView,
  IconShare,
  ScalableImageHeader,
  ScalableImageHeaderOverlay,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { HistoryWorkoutTypes } from '@/constants/history';
import { PAST_RUN_PREFIX } from '@/constants/run';
import { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { RunSummaryMap } from '@/features/run/summary/RunSummaryMap';
import { RunSummaryMetrics } from '@/features/run/summary/RunSummaryMetrics';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import type { HistoryData, HistoryWorkoutDetail, HistoryWorkoutItem } from '@/records/history';
import { theme } from '@/theme/theme';
import { getLocalizedTagWithOffset } from '@/utils/dateTexts';
import { getWorkoutPhoto } from '@/utils/plan/getWorkoutPhoto';
import { getWorkoutTitle } from '../getWorkoutTitle';
import { formatHistoryWorkoutMetrics } from '../historyFigures';
import { WorkoutHistoryView } from '../WorkoutHistoryView';
import { CapturableWorkoutHistory } from './CapturableWorkoutHistory';
import { HistoryEffort } from './HistoryEffort';
import { HistoryExerciseList } from './HistoryExerciseList';
import { HistoryNote } from './HistoryNote';
import { HistorySplits } from './HistorySplits';
import { useHistoryWorkout } from './useHistoryWorkout';

/** The details of a past workout. If the screen is opened without one, it shows the list of all workouts. */
export function HistoryWorkoutView() {
  const { workout, localDate } = useParams<typeof Routes.HistoryWorkout>();
  return workout ? <PastWorkout workout={workout} localDate={localDate} /> : <WorkoutHistoryView />;
}

function PastWorkout({ workout, localDate }: { workout: HistoryWorkoutItem; localDate?: string }) {
  const t = useText('postRun');
  const scrollValue = useSharedValue(0);
  const units = useSelector(selectors.user.getUnitSystem);
  const { id, free_run_id, type, key, completion_date, splits, effort, notes } = workout;
  const [detail, isLoading, hasFailed] = useHistoryWorkout(id, free_run_id, type);
  const { totals, totalTime, formatted } = formatHistoryWorkoutMetrics(workout, detail, units);
  const { isTreadmill } = totals;
  const pathId = usePath(id, detail);
  const canShare = useCanShare(pathId) && !isTreadmill;
  const [isSharing, setIsSharing] = useState(false);
  const title = getWorkoutTitle(workout);
  const photo = key && getWorkoutPhoto(key);
  const map = useMemo(
    () => (
      <RunSummaryMap
        pathId={pathId}
        fallbackPhotoUrl={photo}
        isLoading={isLoading}
        treadmillMode={isTreadmill}
      />
    ),
    [pathId, photo, isLoading, isTreadmill],
  );

  const share = () => {
    setIsSharing(true);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.WORKOUT_HISTORY_SHARE);
  };

  return (
    <View style={styles.screen}>
      <ScalableImageHeaderOverlay
        scrollValue={scrollValue}
        title={title}
        overrideStatusBar="dark-content"
        rightIcon={canShare ? IconShare : undefined}
        rightName={t('streaks:share')}
        onRightPress={share}
      />
      <HandledScrollView scrollValue={scrollValue} contentContainerStyle={styles.content}>
        <ScalableImageHeader withGradient={false} CustomImageComponent={map} scrollValue={scrollValue} />
        <FetchLoader showing={isLoading || isSharing} />
        <View style={styles.figures}>
          <TextPreset
            type={TextPresetTypes.SECTION_PRIMARY}
            isScreenTitle
            title={title}
            body={localDate ?? getLocalizedTagWithOffset(completion_date, units)}
          />
          {(detail || hasFailed) && <RunSummaryMetrics totalTime={totalTime} formated={formatted} />}
          {detail && isTreadmill && detail.runs.length === 1 && (
            <Button
              label={t('editData')}
              type={ButtonTypes.SECONDARY}
              onPress={() => openForm(collectFigures(workout, detail))}
              testID="button_editData"
            />
          )}
        </View>
        <HistorySplits splits={splits} />
        <HistoryEffort effort={effort} />
        <HistoryNote notes={notes} />
        {detail && type !== HistoryWorkoutTypes.FREE_RUN && <HistoryExerciseList runs={detail.runs} />}
      </HandledScrollView>
      {canShare && (
        <CapturableWorkoutHistory
          pathId={pathId}
          formatted={formatted}
          isSharing={isSharing}
          onShared={() => setIsSharing(false)}
        />
      )}
    </View>
  );
}

/** Prepares the path of the workout for the map, and returns the id under which the store keeps it. */
function usePath(id: number, detail: HistoryWorkoutDetail | undefined) {
  const dispatch = useDispatch();
  const pathId = `${PAST_RUN_PREFIX}${id}`;
  useEffect(() => {
    if (!detail) return;
    const sections = detail.runs.map(({ pace, distance, total_time, elevation_gain = 0, calories = 0 }) => ({
      pace: String(pace),
      distance,
      total_time,
      elevation_gain,
      calories,
    }));
    dispatch(
      actions.run.processPath(
        pathId,
        sections,
        detail.runs.map(({ points = [] }) => points),
      ),
    );
  }, [pathId, detail, dispatch]);
  return pathId;
}

function useCanShare(pathId: string) {
  const isOn = Boolean(useFeatureToggle(GrowthbookFeatureKeys.SHARE_A_RUN));
  const run = useSelector(selectors.run.getValidProcessedRun(pathId));
  return isOn && run?.processedPoints?.some(({ length }) => length > 0);
}

/** The figures that the form for a correction shows at first. */
function collectFigures(workout: HistoryWorkoutItem, detail: HistoryWorkoutDetail): HistoryData {
  const { totals, totalTime, formatted } = formatHistoryWorkoutMetrics(workout, detail, undefined);
  const [run] = detail.runs;
  const isInPlan = workout.type === HistoryWorkoutTypes.RUNNING_PLAN;
  return {
    workoutId: isInPlan ? detail.workout_status_id : run?.workout_status_id,
    distance: totals.distance,
    elevation_gain: totals.elevation,
    pace: totals.individualPace,
    totalTime,
    calories: Number(formatted.calories ?? 0),
    runId: run?.id,
    id: workout.id,
    free_run_id: workout.free_run_id,
  };
}

const openForm = (historyData: HistoryData) =>
  navigate(Routes.TrainingNavigator, {
    screen: Routes.TreadmillDataInput,
    params: { historyData, savingType: WorkoutSavingTypes.WORKOUT },
  });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.background },
  content: { paddingBottom: theme.footer },
  figures: { gap: 24, padding: 16, paddingBottom: 0 },
});
