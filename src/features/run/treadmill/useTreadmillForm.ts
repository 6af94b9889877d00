import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getTredmillDataInputs, type TreadmillDataMetricTypes } from '@/constants/treadmillEntry';
import type { UnitSystems } from '@/constants/units';
import { selectors } from '@/core/selectors';
import type { TextKey } from '@/locales';
import type { RawMetricsPatch } from '@/records/run';
import { findImpossibleFigures } from './findImpossibleFigures';
import {
  calculatePaceFromInputs,
  formatTreadmillInputValue,
  treadmillInputToRawMetric,
  validateTreadmillInputOnBlur,
} from './treadmillInputs';
import type { TreadmillValues } from './useHistoryDataUpdate';

/** What stands in the fields of each figure. */
export type TreadmillTexts = Record<TreadmillDataMetricTypes, string[]>;

/** What a field says about a figure that can't be right. */
type Faults = Partial<Record<TreadmillDataMetricTypes, TextKey>>;

/** The figures of a run as texts, from those that the form opens with to those that are saved. */
export function useTreadmillForm(source: RawMetricsPatch) {
  const units = useSelector(selectors.user.getUnitSystem);
  const groups = getTredmillDataInputs(units);
  const [opened] = useState(() => ({ figures: source, texts: writeFigures(source, units) }));
  const [texts, setTexts] = useState(opened.texts);
  const [faults, setFaults] = useState<Faults>({});

  const fields = groups.flatMap(({ type, inputs }) => inputs.map((_, index) => ({ type, inputs, index })));

  const changeText = (text: string, index: number, type: TreadmillDataMetricTypes) => {
    setTexts(replaceText(texts, text, index, type, units));
    setFaults({});
  };

  /**
   * Brings fields into their proper form. If that changes a figure, for example 75 minutes to 59, the field says so.
   */
  const tidy = (fieldsLeft = fields) => {
    let tidied = texts;
    const changed: Faults = {};
    for (const { type, inputs, index } of fieldsLeft) {
      const text = validateTreadmillInputOnBlur(type, tidied[type], inputs, index, units);
      const next = replaceText(tidied, text, index, type, units);
      if (readFigure(next, type, units) !== readFigure(tidied, type, units))
        changed[type] = 'validation:tooMuch';
      tidied = next;
    }
    setTexts(tidied);
    const isChanged = Object.keys(changed).length > 0;
    if (isChanged) setFaults(changed);
    return { tidied, isChanged };
  };

  /** The figures that nobody has changed, as exact as they were: their fields only show rounded ones. */
  const findUntouched = (current: TreadmillTexts): RawMetricsPatch =>
    Object.fromEntries(
      groups
        .filter(({ type }) => readFigure(current, type, units) === readFigure(opened.texts, type, units))
        .map(({ type }) => [type, opened.figures[type] ?? 0]),
    );

  return {
    groups,
    texts,
    faults,
    changeText,

    leaveField(index: number, type: TreadmillDataMetricTypes) {
      tidy(fields.filter((field) => field.type === type && field.index === index));
    },

    /**
     * The figures to save. Undefined if `tidy` has changed one, or if one is impossible: the person has to look at it
     * first.
     */
    takeFigures(): TreadmillValues | undefined {
      const { tidied, isChanged } = tidy();
      if (isChanged) return undefined;
      const figures = { ...readFigures(tidied, units), ...findUntouched(tidied) };
      const impossible = findImpossibleFigures(figures);
      setFaults(impossible);
      return Object.keys(impossible).length === 0 ? figures : undefined;
    },
  };
}

function writeFigures(source: RawMetricsPatch, units: UnitSystems): TreadmillTexts {
  const write = (type: TreadmillDataMetricTypes) => formatTreadmillInputValue(type, source[type], units);
  return {
    totalTime: write('totalTime'),
    distance: write('distance'),
    pace: write('pace'),
    calories: write('calories'),
    elevation_gain: write('elevation_gain'),
  };
}

function readFigures(texts: TreadmillTexts, units: UnitSystems): TreadmillValues {
  const read = (type: TreadmillDataMetricTypes) => readFigure(texts, type, units);
  return {
    totalTime: read('totalTime'),
    distance: read('distance'),
    pace: read('pace'),
    calories: read('calories'),
    elevation_gain: read('elevation_gain'),
  };
}

const readFigure = (texts: TreadmillTexts, type: TreadmillDataMetricTypes, units: UnitSystems) =>
  treadmillInputToRawMetric(type, texts[type], units)[type] ?? 0;

/**
 * If the time or the distance changes, the pace is worked out anew. Until then, a pace that was typed by hand stays.
 */
function replaceText(
  texts: TreadmillTexts,
  text: string,
  index: number,
  type: TreadmillDataMetricTypes,
  units: UnitSystems,
): TreadmillTexts {
  const next = { ...texts, [type]: texts[type].map((old, place) => (place === index ? text : old)) };
  if (readFigure(next, type, units) === readFigure(texts, type, units)) return next;
  const pace = calculatePaceFromInputs(next, type);
  return pace ? { ...next, pace: [pace] } : next;
}
