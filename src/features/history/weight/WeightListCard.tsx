import { memo } from 'react';
import { useSelector } from 'react-redux';
import { MenuListItem } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { WeightEntry } from '@/records/user';
import { formatMetricWeight } from '@/utils/unitConversion';
import { getWeightEntryTitle } from './weightTexts';

interface WeightListCardProps {
  entry: WeightEntry;
  /** Today, "2024-03-05". */
  refDate: string;
  onPress: (entry: WeightEntry) => void;
}

/** One weight of the log. */
export const WeightListCard = memo(function WeightListCard({ entry, refDate, onPress }: WeightListCardProps) {
  // Called only to draw the card again when the language changes.
  useText();
  const units = useSelector(selectors.user.getUnitSystem);
  return (
    <MenuListItem
      title={getWeightEntryTitle(refDate, entry)}
      trail={formatMetricWeight(entry.value, units, 1)}
      onPress={() => onPress(entry)}
      testID="button_weightHistoryRecord"
    />
  );
});
