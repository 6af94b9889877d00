import { memo } from 'react';
import { heartRateZonesDescriptions } from '@/constants/heartRate';
import { useText } from '@/locales';
import { getFormattedHeartRateZones } from '@/utils/run/getHeartRateZones';
import { HeartRateZoneCard } from './HeartRateZoneCard';

interface HeartRateZonesExplainerProps {
  /** Upper bounds in beats per minute, from the calmest zone to the hardest. */
  zones: readonly number[];
  allExpanded?: boolean;
}

/** A person's heart-rate zones. */
export const HeartRateZonesExplainer = memo(function HeartRateZonesExplainer({
  zones,
  allExpanded,
}: HeartRateZonesExplainerProps) {
  const t = useText('hrzones');
  const formattedZones = getFormattedHeartRateZones(zones);
  return heartRateZonesDescriptions.map(({ color, title, description }, index) => (
    <HeartRateZoneCard
      key={title}
      title={`${t(title)} • `}
      color={color}
      index={index}
      formattedZones={formattedZones}
      description={`hrzones:${description}`}
      expanded={allExpanded}
    />
  ));
});
