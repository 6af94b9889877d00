import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  HandledScrollView,
  KeyboardAwareTDLFooter,
  RegularHeader,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { TarvoAlertTypes } from '@/constants/alerts';
import { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { staysInField } from '@/hooks/staysInField';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { ActivityDetails } from '../summary/ActivityDetails';
import { useFieldInSight } from '../useFieldInSight';
import { useManualWorkoutSave } from '../useManualWorkoutSave';
import { TreadmillMetricInput } from './TreadmillMetricInput';
import { useHistoryDataUpdate } from './useHistoryDataUpdate';
import { useTreadmillForm } from './useTreadmillForm';

/** Takes what a treadmill has shown: for a run of its own, for the one just finished, or for a past one. */
export function TreadmillDataInputView() {
  const t = useText('postRun');
  const dispatch = useDispatch();
  const { savingType, historyData } = useParams<typeof Routes.TreadmillDataInput>();
  const isManual = savingType === WorkoutSavingTypes.MANUAL;
  const result = useSelector(selectors.run.getCurrentRunResult);
  const { groups, texts, faults, changeText, leaveField, takeFigures } = useTreadmillForm(
    historyData ?? { ...result?.raw, totalTime: result?.totalTime },
  );
  const scrollView = useRef<ScrollView>(null);
  const scrollValue = useSharedValue(0);
  const showField = useFieldInSight(scrollView, scrollValue);
  const [notes, setNotes] = useState<string>();
  const [isEffortMissing, setIsEffortMissing] = useState(false);
  const { onManualFreeRunSave } = useManualWorkoutSave();
  const { updateHistoryData, isLoading } = useHistoryDataUpdate();
  const isSavingRun = useSelector(selectors.ui.getOnSync.workoutSave).loading;

  const save = () => {
    const figures = takeFigures();
    const effort = result?.effort;
    const needsEffort = isManual && !effort;
    setIsEffortMissing(needsEffort);
    if (!figures) scrollView.current?.scrollTo({ y: 0 });
    else if (needsEffort) scrollView.current?.scrollToEnd();
    else if (isManual) onManualFreeRunSave(figures, { effort, notes });
    else updateHistoryData(figures, historyData);
  };
  const leave = () => {
    // The app leaves this screen by itself afterwards.
    if (isSavingRun) return;
    if (isManual) {
      dispatch(actions.ui.removeAlertWithType(TarvoAlertTypes.DEFAULT));
      dispatch(actions.run.discardRun());
    }
    goBack();
  };
  useBackHandler(Routes.TreadmillDataInput, leave);

  return (
    <View style={styles.screen}>
      <RegularHeader title={t('addData')} scrollValue={scrollValue} onGoBack={leave} />
      <HandledScrollView
        ref={scrollView}
        scrollValue={scrollValue}
        keyboardShouldPersistTaps="handled"
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <View onFocus={showField} style={styles.fields}>
          {groups.map(({ type, inputs, sectionLabel }) => (
            <View key={type} style={styles.group}>
              {sectionLabel && <TextPreset type={TextPresetTypes.SECTION_PRIMARY} title={t(sectionLabel)} />}
              <TreadmillMetricInput
                type={type}
                inputs={inputs}
                values={texts}
                onChangeText={changeText}
                onBlur={leaveField}
                fault={faults[type] && t(faults[type])}
              />
            </View>
          ))}
          {isManual && (
            <ActivityDetails
              savingType={WorkoutSavingTypes.MANUAL}
              effortNote={t('validation:thisFieldIsMandatory')}
              isEffortMissing={isEffortMissing && !result?.effort}
              notes={notes}
              onChangeNotes={setNotes}
              scrollRef={scrollView}
            />
          )}
        </View>
      </HandledScrollView>
      <KeyboardAwareTDLFooter>
        {/* To leave a field can change its figure: 75 minutes become 59. Nobody would see that before it is saved. */}
        <View {...staysInField}>
          <Button
            label={t('save')}
            isLoading={isLoading || isSavingRun}
            onPress={save}
            testID="button_save"
          />
        </View>
      </KeyboardAwareTDLFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16 },
  fields: { gap: 16 },
  group: { gap: 16 },
});
