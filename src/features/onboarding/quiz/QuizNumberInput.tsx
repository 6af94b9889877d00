import type { FeetAndInches } from '@zuroruride/ru-duzav';
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Icon, IconChevronRight, Row, Spacer } from '@/components';
import {
  QuizQuestionTypes,
  unitsByQuestion,
  unitsByQuestionAndType,
  WEIGHT_INPUT_QUESTION,
} from '@/constants/quiz';
import { type BodyUnit, UnitSystems, unitSystemByUnits } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { QuizAnswer } from '@/records/quiz';
import { isIOS } from '@/theme/screen';
import { toNum } from '@/utils/numbers';
import { convertFromMetric, convertToMetric, convertToMetricFromOldUnits } from '@/utils/unitConversion';
import { ARRIVAL } from './arrival';
import { quizIsInputValid } from './quizIsInputValid';
import { TextInputNumber } from './TextInputNumber';
import { UnitsSwitcher } from './UnitsSwitcher';

interface QuizNumberInputProps {
  type: string;
  answerKey: string;
  isFocused: boolean;
  /** The question, for people who don't see it above the field. */
  label: string;
}

const optionsOf: Readonly<Record<string, readonly BodyUnit[] | undefined>> = unitsByQuestion;
const unitsOf: Readonly<Record<string, Readonly<Record<UnitSystems, BodyUnit>> | undefined>> =
  unitsByQuestionAndType;

/** The page has to be there before its field may open the keyboard; only iOS does both at once. */
const FOCUS_DELAY = isIOS ? 0 : ARRIVAL;

/** A figure in the person's units. The answer is metric, whatever is typed. */
export const QuizNumberInput = memo(function QuizNumberInput({
  type,
  answerKey,
  isFocused,
  label,
}: QuizNumberInputProps) {
  const t = useText('summaryView');
  const dispatch = useDispatch();
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const weight = useSelector(selectors.quiz.getAnswer(WEIGHT_INPUT_QUESTION));
  const unit = unitsOf[answerKey]?.[unitSystem];
  const options = optionsOf[answerKey];
  const [shown, setShown] = useShownValue(answerKey, unit, isFocused);
  const pair = isPair(shown) ? shown : undefined;
  const inchesField = useRef<TextInput>(null);
  const mainField = useFocusOnArrival(isFocused, inchesField);

  const isTarget = type === QuizQuestionTypes.WeightTarget;
  const shownWeight = isTarget ? toWhole(convertFromMetric(unit, toFigure(weight))) : undefined;
  const isValid =
    quizIsInputValid(answerKey, shown, unitSystem) &&
    (!isTarget || (shownWeight !== undefined && Number(shown) <= shownWeight));
  useEffect(() => {
    if (isFocused) dispatch(actions.quiz.setCurrentValid(isValid));
  }, [isFocused, isValid, dispatch]);

  const change = (value: ShownValue, valueUnit = unit) => {
    setShown(value);
    const answer = toNum(convertToMetricFromOldUnits(valueUnit, value));
    dispatch(actions.quiz.setQuestionAnswer(answerKey, answer, true, true));
  };
  const changeMain = (text: string) => {
    const figure = toNum(text);
    change(unit === 'ft' ? { feet: figure, inches: pair?.inches || 0 } : figure);
    if (unit === 'ft' && text) inchesField.current?.focus();
  };
  const changeInches = (text: string) => {
    change({ feet: pair?.feet ?? 0, inches: Number.parseInt(text, 10) });
    if (!text) mainField.current?.focus();
  };
  const switchTo = (newUnit: BodyUnit) => {
    const newSystem = unitSystemByUnits[newUnit];
    if (newSystem === unitSystem) return;
    dispatch(actions.user.updateUserSettings({ unit: newSystem }));
    const isMetric = newSystem === UnitSystems.METRIC;
    change(isMetric ? convertToMetric(newUnit, shown) : convertFromMetric(newUnit, toNum(shown)), newUnit);
    mainField.current?.focus();
  };

  return (
    <View>
      <Row alignCenter justifyCenter>
        {isTarget && (
          <>
            <View style={styles.weight}>
              <TextInputNumber
                value={shownWeight}
                label={unit}
                editable={false}
                aria-label={`${t('weight')} (${unit})`}
              />
            </View>
            <View style={styles.chevron}>
              <Icon icon={IconChevronRight} color="grey25" />
            </View>
          </>
        )}
        <View style={isTarget && styles.weight}>
          <TextInputNumber
            ref={mainField}
            value={toWhole(pair ? pair.feet : shown)}
            onChangeText={changeMain}
            label={unit}
            maxLength={unit === 'ft' ? 1 : 4}
            aria-label={unit ? `${label} (${unit})` : label}
            testID={`input_${answerKey}`}
          />
        </View>
        {unit === 'ft' && (
          <>
            <Spacer w={16} />
            <TextInputNumber
              ref={inchesField}
              value={toWhole(pair?.inches)}
              onChangeText={changeInches}
              label="in"
              maxLength={2}
              aria-label={`${label} (in)`}
              testID={`input_${answerKey}Inches`}
            />
          </>
        )}
      </Row>
      {options && (
        <>
          <Spacer h={32} />
          <UnitsSwitcher options={options} selected={unit} onSelect={switchTo} />
        </>
      )}
    </View>
  );
});

/** In the unit shown. Inches that are just being typed may be missing. */
type ShownValue = ReturnType<typeof convertFromMetric>;

/** What stands in the fields. It is read anew whenever the person comes to the question: the units may have changed. */
function useShownValue(answerKey: string, unit: BodyUnit | undefined, isFocused: boolean) {
  const answer = useSelector(selectors.quiz.getAnswer(answerKey));
  const [shown, setShown] = useState(() => convertFromMetric(unit, toFigure(answer)));
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    if (isFocused) setShown(convertFromMetric(unit, toFigure(answer)));
  }
  return [shown, setShown] as const;
}

/** Who types at once may be in the next field by then, and stays there. */
function useFocusOnArrival(isFocused: boolean, nextField: RefObject<TextInput | null>) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => {
      if (!nextField.current?.isFocused()) field.current?.focus();
    }, FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [isFocused, nextField]);
  return field;
}

const toFigure = (answer: QuizAnswer | undefined) => (typeof answer === 'number' ? answer : undefined);

const isPair = (value: ShownValue): value is FeetAndInches => typeof value === 'object' && value !== null;

const toWhole = (value: ShownValue) => (typeof value === 'number' ? Math.round(value) : undefined);

const styles = StyleSheet.create({
  weight: { minWidth: 72, alignItems: 'center' },
  chevron: { marginHorizontal: 8 },
});
