import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { WeightGraphTypes } from '@/constants/weight';
import { selectors } from '@/core/selectors';
import { useToday } from '@/hooks/useToday';
import { useText } from '@/locales';
import { createWeightGraphData } from './createWeightGraphData';
import { WeightChart } from './WeightChart';
import { WeightGraphHeader } from './WeightGraphHeader';

/** The person's weight in this week, month or year. */
export function WeightGraph() {
  // Called only to draw the chart again when the language or the day changes.
  useText();
  useToday();
  const log = useSelector(selectors.user.getWeightEntries);
  const weekStart = useSelector(selectors.user.getWeekStart);
  const [type, setType] = useState<WeightGraphTypes>(WeightGraphTypes.MONTH);
  const hasEntries = log.length > 0;
  return (
    <View>
      <WeightGraphHeader hasEntries={hasEntries} type={type} onSelect={setType} />
      <WeightChart key={type} data={createWeightGraphData(log, type, weekStart)} hasEntries={hasEntries} />
    </View>
  );
}
