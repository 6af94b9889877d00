import { memo, type Ref, useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button, Row, Text, TextPreset } from '@/components';
import type { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { BottomModal } from '@/overlays/BottomModal';
import type { SheetContentHandle } from '@/overlays/sheetContents';
import { vibrate } from '@/platform/haptics';
import { useRunningEffort } from '../useRunningEffort';
import { EffortSlider } from './EffortSlider';

interface RunSummaryEffortPickerProps {
  savingType: WorkoutSavingTypes;
  ref?: Ref<SheetContentHandle>;
}

const usualEffort = 5;

/**
 * Asks how hard the run felt. The effort that the slider shows is stored at once, because people can close the sheet
 * without a button.
 */
export const RunSummaryEffortPicker = memo(function RunSummaryEffortPicker({
  savingType,
  ref,
}: RunSummaryEffortPickerProps) {
  const t = useText('postRun');
  const dispatch = useDispatch();
  const chosen = useSelector(selectors.run.getCurrentRunResultsEffort);
  const [effort, setEffort] = useState(chosen ?? usualEffort);
  const { effortLabel, effortDetails } = useRunningEffort(effort);

  const save = useCallback(() => {
    vibrate('effectTick');
    dispatch(actions.run.updateCurrentRunResults({ effort, savingType }));
  }, [effort, savingType, dispatch]);
  useEffect(save, [save]);
  useImperativeHandle(ref, () => ({ save }), [save]);

  return (
    <View style={styles.content}>
      <Text type="title_S" center role="heading">
        {t('howDidThisFeel')}
      </Text>
      <TextPreset title={effortLabel} body={t(effortDetails.description)} style={styles.answer} />
      <View>
        <EffortSlider
          value={effort}
          onChange={setEffort}
          label={t('howDidThisFeel')}
          valueText={effortLabel}
        />
        <Row justifySpaceBetween style={styles.marks}>
          {marks.map((mark) => (
            <Text key={mark} type="label_M" colorKey="grey75">
              {t(mark)}
            </Text>
          ))}
        </Row>
      </View>
      <Button label={t('common:continue')} onPress={BottomModal.close} testID="button_continue" />
      <Text type="text_S" colorKey="grey75" center>
        {t('thisHelpsUsTailor')}
      </Text>
    </View>
  );
});

const marks = ['light', 'moderate', 'max'] as const;

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16 },
  answer: { minHeight: 96 },
  marks: { marginTop: 8 },
});
