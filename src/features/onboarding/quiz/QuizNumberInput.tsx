import type { FeetAndInches } from '@zuroruride/ru-duzav';
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, type TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DOUBLE_PRESS_MS, Icon, IconChevronRight, Row, Spacer } from '@/components';
import {
  QuizQuestionTypes,
  unitsByQuestion,
  unitsByQuestionAndType,
  WEIGHT_INPUT_QUESTION,
} from '@/constants/quiz';
import { type BodyUnit, UnitSystems, unitSystemByUnits } from '@/constants/units';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { ARRIVAL } from '@/hooks/arrival';
import { useText } from '@/locales';
import type { QuizAnswer } from '@/records/quiz';
import { isIOS } from '@/theme/screen';
import { toNum } from '@/utils/numbers';
import { convertFromMetric, convertToMetric, convertToMetricFromOldUnits } from '@/utils/unitConversion';
import { LimitsNote } from './LimitsNote';
import { nameLimits, quizIsInputValid } from './quizIsInputValid';
import { selectIsSending } from './selectIsSending';
import { TextInputNumber } from './TextInputNumber';
import { UnitsSwitcher } from './UnitsSwitcher';

interface QuizNumberInputProps {
  type: string;
  answerKey: string;
  isFocused: boolean;
  onNext: () => void;
  /** The question, for people who don't see it above the field. */
  label: string;
  /** Between the figure and its units. */
  gap: number;
}

/** A figure in the person's units. The answer is metric, whatever is typed. */
export const QuizNumberInput = memo(function QuizNumberInput({
  type,
  answerKey,
  isFocused,
  onNext,
  label,
  gap,
}: QuizNumberInputProps) {
  const t = useText('summaryView');
  const dispatch = useDispatch();
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const weight = useSelector(selectors.quiz.getAnswer(WEIGHT_INPUT_QUESTION));
  const isSending = useSelector(selectIsSending);
  const unit = unitsByQuestionAndType[answerKey]?.[unitSystem];
  const options = unitsByQuestion[answerKey];
  const [shown, setShown] = useShownValue(answerKey, unit, isFocused);
  const pair = isPair(shown) ? shown : undefined;
  const inchesField = useRef<TextInput>(null);
  const mainField = useFocusWithPage(isFocused, inchesField);

  const isTarget = type === QuizQuestionTypes.WeightTarget;
  const shownWeight = isTarget ? toWhole(convertFromMetric(unit, toFigure(weight))) : undefined;
  const isValid =
    quizIsInputValid(answerKey, shown, unitSystem) &&
    (!isTarget || (shownWeight !== undefined && Number(shown) <= shownWeight));
  useEffect(() => {
    if (isFocused) dispatch(actions.quiz.setCurrentValid(isValid));
  }, [isFocused, isValid, dispatch]);

  const change = (value: ShownValue, valueUnit = unit) => {
    lastEnter = Number.NEGATIVE_INFINITY;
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

  const handleEnter = () => {
    const isDouble = performance.now() - lastEnter < DOUBLE_PRESS_MS;
    lastEnter = performance.now();
    if (isFocused && isValid && !isDouble) onNext();
  };
  const field = {
    editable: !isSending,
    onSubmitEditing: handleEnter,
    // An iPhone has no such key among its digits, so React Native would add a bar with one, always in English.
    returnKeyType: isIOS ? 'default' : 'next',
  } as const;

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
            {...field}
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
              {...field}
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
      <LimitsNote
        limits={nameLimits(answerKey, unitSystem, shownWeight)}
        value={shown}
        isWrong={!isValid && Boolean(pair ?? toWhole(shown))}
        height={gap}
      />
      {options && <UnitsSwitcher options={options} selected={unit} onSelect={switchTo} />}
    </View>
  );
});

/**
 * When Enter was last pressed, on any page. Held down or pressed twice, it goes on by only one page. After something
 * was typed, it counts as a new press.
 */
let lastEnter = Number.NEGATIVE_INFINITY;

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

/**
 * Moves the focus to the first field as soon as its page comes. Android can only open the keyboard once the page has
 * slid in. If the person is in the second field by then, they stay there.
 */
function useFocusWithPage(isFocused: boolean, nextField: RefObject<TextInput | null>) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (!isFocused) return;
    if (Platform.OS !== 'android') {
      field.current?.focus();
      return;
    }
    const timer = setTimeout(() => {
      if (!nextField.current?.isFocused()) field.current?.focus();
    }, ARRIVAL);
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
