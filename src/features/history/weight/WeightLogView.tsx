import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  AlertText,
  Button,
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconClose,
  IconMinus,
  IconPlus,
  KeyboardAwareTDLFooter,
  RegularHeader,
  Row,
} from '@/components';
import { FigureInput } from '@/components/inputs/FigureInput';
import { weightUnitsByType } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { selectOnPress } from '@/hooks/focusSelected';
import { useFocusOnArrival } from '@/hooks/useFocusOnArrival';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { useParams } from '@/navigation/useParams';
import { isIOS } from '@/theme/screen';
import { roundTo, toNum } from '@/utils/numbers';
import { isValidWeight, roundToUnitSystem } from '@/utils/unitConversion';
import { getWeightDay } from './weightPeriods';

interface Figure {
  text?: string;
  /** False for a figure that nobody has typed. A press selects it, so that what is typed next replaces it. */
  isTyped?: boolean;
}

/** Takes today's weight, or corrects that of an earlier day. */
export function WeightLogView() {
  const t = useText('weight');
  const dispatch = useDispatch();
  const { source } = useParams<typeof Routes.WeightLog>();
  const units = useSelector(selectors.user.getUnitSystem);
  const currentWeight = useSelector(selectors.user.getWeight);
  const isSaving = useSelector(selectors.ui.getOnSync.weight).loading;
  const entry = useEditedEntry();
  const known = roundToUnitSystem(entry?.value || currentWeight, units, 1);
  // Until something is entered, the field shows the known weight. That may come a moment after the screen has opened.
  const [{ text = known ? String(known) : '', isTyped = false }, setFigure] = useState<Figure>({});
  const weight = toNum(text.replace(',', '.'));
  const isValid = isValidWeight(weight, units);
  const unit = weightUnitsByType[units];
  const field = useFocusOnArrival(true);
  // Otherwise an iPhone's swipe would close the page beneath, too, and what was typed would be gone.
  useBackHandler(Routes.WeightLog, undefined, !isIOS);

  const step = (change: number) => {
    if (weight || change > 0) setFigure({ text: String(roundTo(weight + change, 1)) });
  };
  const submit = () => {
    if (!isValid || isSaving) return;
    dispatch(actions.user.updateWeight(weight, entry?.date));
    Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_SUBMITTED, { source });
  };
  const close = () => {
    Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_UPDATE_CLOSE, { source });
    goBack();
  };
  const stepper = { type: IconButtonTypes.TERTIARY, size: IconButtonSizes.X48, takesQuickPresses: true };

  return (
    <View style={styles.screen}>
      <RegularHeader
        title={t('updateWeight')}
        withBackIcon={false}
        rightIcon={IconClose}
        rightName={t('common:close')}
        onPressRight={close}
      />
      <View style={styles.content}>
        <Row alignCenter justifySpaceBetween>
          <IconButton
            {...stepper}
            icon={IconMinus}
            label={`-0.1 ${unit}`}
            onPress={() => step(-0.1)}
            testID="button_minus"
          />
          <FigureInput
            ref={field}
            value={text}
            onChangeText={(typed) => setFigure({ text: typed, isTyped: true })}
            unit={unit}
            hasFigure={weight !== 0}
            {...(!isTyped && selectOnPress(field, text))}
            keyboardType="decimal-pad"
            maxLength={6}
            onSubmitEditing={submit}
            aria-label={`${t('weight')} (${unit})`}
            testID={`input_weight_${text}`}
          />
          <IconButton
            {...stepper}
            icon={IconPlus}
            label={`+0.1 ${unit}`}
            onPress={() => step(0.1)}
            testID="button_plus"
          />
        </Row>
        {weight !== 0 && !isValid && (
          <AlertText type="text_S" colorKey="red100" center>
            {t('pleaseCheckIfTheWeight')}
          </AlertText>
        )}
      </View>
      <KeyboardAwareTDLFooter>
        <Button
          label={t('common:submit')}
          disabled={!isValid}
          isLoading={isSaving}
          onPress={submit}
          testID="button_submit"
        />
      </KeyboardAwareTDLFooter>
    </View>
  );
}

/**
 * The weight that is being corrected. After a reload in a browser only its day is known, so it is looked up in the log.
 */
function useEditedEntry() {
  const { entry, day } = useParams<typeof Routes.WeightLog>();
  const log = useSelector(selectors.user.getWeightEntries);
  return entry ?? log.find((one) => getWeightDay(one) === day);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
});
