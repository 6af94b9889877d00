import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  ButtonTypes,
  HandledScrollView,
  KeyboardAwareTDLFooter,
  ScalableImageHeaderOverlay,
} from '@/components';
import { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { theme } from '@/theme/theme';
import { useFieldInSight } from '../useFieldInSight';
import { useRunningEffort } from '../useRunningEffort';
import { ActivityDetails } from './ActivityDetails';
import { askToDeleteRun } from './askToDeleteRun';
import { FinishedRun } from './FinishedRun';

/** A finished run waits here until it is saved or deleted. */
export function RunSummaryView() {
  const t = useText('postRun');
  const dispatch = useDispatch();
  const scrollView = useRef<ScrollView>(null);
  const scrollValue = useSharedValue(0);
  const result = useSelector(selectors.run.getCurrentRunResult);
  const isSaving = useSelector(selectors.ui.getOnSync.workoutSave).loading;
  const isElevationReady = useSelector(selectors.run.isElevationReady);
  const showField = useFieldInSight(scrollView, scrollValue);
  useBackHandler(Routes.RunSummary);
  useEffortQuestion(result?.endDate);
  useRunnersPlace();

  const save = () => {
    const { effort, notes, attributes } = result ?? {};
    if (effort) {
      const { day, week } = attributes ?? {};
      dispatch(actions.run.saveActiveWorkout({ effort, notes, day, week }));
    } else {
      scrollView.current?.scrollToEnd();
    }
  };
  // What is on its way to the server can't be taken back.
  const tryToDelete = () => !isSaving && askToDeleteRun(result?.activityType);

  return (
    <View style={styles.screen}>
      <ScalableImageHeaderOverlay
        scrollValue={scrollValue}
        overrideStatusBar="dark-content"
        onBack={tryToDelete}
      />
      <HandledScrollView ref={scrollView} scrollValue={scrollValue} keyboardShouldPersistTaps="handled">
        <FinishedRun scrollValue={scrollValue} />
        <View onFocus={showField} style={styles.details}>
          <ActivityDetails
            savingType={WorkoutSavingTypes.WORKOUT}
            explanation={t('addDetailsAboutRun')}
            notes={result?.notes}
            onChangeNotes={(notes) => dispatch(actions.run.updateCurrentRunResults({ notes }))}
            scrollRef={scrollView}
          />
          <Button
            label={t('deleteActivity')}
            type={ButtonTypes.TERTIARY}
            disabled={isSaving}
            onPress={tryToDelete}
            testID="button_discardRun"
          />
        </View>
      </HandledScrollView>
      <KeyboardAwareTDLFooter>
        <Button
          label={t('saveActivity')}
          isLoading={isSaving || !result?.endDate}
          disabled={!isElevationReady}
          onPress={save}
          testID="button_saveRun"
        />
      </KeyboardAwareTDLFooter>
    </View>
  );
}

/** Asks how the run felt, as soon as there is one. */
function useEffortQuestion(endDate?: string) {
  const { showEffortSheet } = useRunningEffort();
  useEffect(() => {
    if (endDate) showEffortSheet(WorkoutSavingTypes.WORKOUT);
  }, [endDate, showEffortSheet]);
}

/** Looks where the runner is now, for the dot on the map. */
function useRunnersPlace() {
  const dispatch = useDispatch();
  const isAllowed = useSelector(selectors.permissions.isLocationGranted);
  useEffect(() => {
    if (isAllowed) dispatch(actions.location.fetchLocation());
  }, [isAllowed, dispatch]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.background },
  details: { gap: 16, padding: 16 },
});
