import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { useFeatureToggle } from '@/analytics/useFeatureToggle';
import {
  Button,
  ButtonTypes,
  HandledFlashList,
  IconPlus,
  MissingCard,
  REGULAR_HEADER_HEIGHT,
  RegularHeader,
  Spacer,
  Text,
} from '@/components';
import { NoRunsIcon, Picture } from '@/components/images';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import { createLink, navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { HistoryWorkoutItem } from '@/records/history';
import { theme } from '@/theme/theme';
import { HistoryWorkoutCard } from './HistoryWorkoutCard';

/** All past workouts, the newest first. */
export function WorkoutHistoryView() {
  const t = useText('history');
  const scrollValue = useSharedValue(0);
  const canAddRun = Boolean(useFeatureToggle(GrowthbookFeatureKeys.MANUAL_FREE_RUN));
  const addRun = useAddRun();
  const workouts = useSelector(selectors.history.getHistoryWorkouts);
  const { loading, metadata } = useSelector(selectors.ui.getOnSync.history);
  const isFresh = useSelector(selectors.history.isFresh);
  const { refresh, fetchMore } = useHistoryPages();
  useOpenedReport();
  const isEmpty = workouts.length === 0;
  const isFetchingMore = metadata.type === 'onEnd';
  return (
    <View style={styles.screen}>
      <RegularHeader
        title={t('tabs:WorkoutHistoryView')}
        isLoading={loading && (isEmpty || isFetchingMore)}
        scrollValue={scrollValue}
        rightIcon={canAddRun ? IconPlus : undefined}
        rightName={t('postRun:addData')}
        onPressRight={addRun}
      />
      {isEmpty && !isFresh ? (
        <MissingCard text="unexpected_history" isLoading={loading} onRetry={refresh} />
      ) : (
        <HandledFlashList
          data={workouts}
          renderItem={renderWorkout}
          keyExtractor={({ id }) => `History_Run_ID:${id}`}
          onEndReached={fetchMore}
          onRefresh={refresh}
          refreshing={loading && !isEmpty && !isFetchingMore}
          ListFooterComponent={<Spacer h={theme.footer} />}
          scrollValue={scrollValue}
          contentContainerStyle={styles.list}
        />
      )}
      {isEmpty && isFresh && <EmptyHistory />}
    </View>
  );
}

const renderWorkout = ({ item }: { item: HistoryWorkoutItem }) => <HistoryWorkoutCard workout={item} />;

function EmptyHistory() {
  const t = useText('history');
  const isRunWaiting = useSelector(selectors.run.isWaiting);
  return (
    <View style={styles.empty}>
      <Picture image={NoRunsIcon} style={styles.picture} />
      <Text center>{t(isRunWaiting ? 'postRun:keptOnPhone' : 'youDontHaveAnyWorkouts')}</Text>
      <Button
        label={t('goToYourPlan')}
        type={ButtonTypes.TERTIARY}
        onPress={goToRunTab}
        testID="button_goToYourPlan"
      />
    </View>
  );
}

const goToRunTab = createLink(Routes.HomeNavigator, { screen: Routes.RunningTab });

/**
 * Opens the form for a run that is typed in. If a finished run isn't saved yet, opens its summary instead, because the
 * form would take that run for the new one.
 */
function useAddRun() {
  const result = useSelector(selectors.run.getCurrentRunResult);
  const isRunWaiting = result?.savingType === WorkoutSavingTypes.WORKOUT;
  return () =>
    navigate(
      Routes.TrainingNavigator,
      isRunWaiting
        ? { screen: Routes.RunSummary }
        : { screen: Routes.TreadmillDataInput, params: { savingType: WorkoutSavingTypes.MANUAL } },
    );
}

function useHistoryPages() {
  const dispatch = useDispatch();
  const { loading } = useSelector(selectors.ui.getOnSync.history);
  const isEmpty = useSelector(selectors.history.getHistoryWorkouts).length === 0;
  const isFresh = useSelector(selectors.history.isFresh);

  const fetchMore = () => {
    if (!isEmpty) dispatch(actions.history.fetchHistoryRuns());
  };
  const refresh = () => {
    if (!loading) dispatch(actions.history.refreshHistoryRuns(isEmpty && !isFresh ? 'shown' : 'asked'));
  };
  const begin = useLatestCallback(() => {
    if (!isFresh) refresh();
  });
  // A link may open this list before the tabs have fetched anything.
  useEffect(begin, [begin]);
  return { refresh, fetchMore };
}

function useOpenedReport() {
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: coming and going are both reported.
  useEffect(() => {
    Analytics.maybeLogCustomEvent(AnalyticsEvents.HISTORY_OPEN);
  }, [isFocused]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingTop: 16 },
  empty: {
    ...StyleSheet.absoluteFill,
    top: REGULAR_HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    // The list below can still be pulled down to refresh it.
    pointerEvents: 'box-none',
  },
  picture: { width: 200 },
});
