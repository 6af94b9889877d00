import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CellFrame, HeartRateZoneCard, MenuListItem, Text } from '@/components';
import { heartRateZonesDescriptions } from '@/constants/heartRate';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { getActivityEffortDetails } from '@/utils/run/getActivityEffortDetails';
import { getFormattedHeartRateZones } from '@/utils/run/getHeartRateZones';

interface PerceivedExertionProps {
  /** From 1 to 10. */
  perceivedExertion?: number;
  /** From 0. */
  hrZone?: number;
}

/** How hard an exercise should feel, and what the heart then does. */
export function PerceivedExertion({ perceivedExertion, hrZone = -1 }: PerceivedExertionProps) {
  const t = useText('hrzones');
  const zones = useSelector(selectors.user.getHRZones);
  const zone = heartRateZonesDescriptions[hrZone];
  const effort = getActivityEffortDetails(perceivedExertion);
  return (
    <View style={{ gap: 16 }}>
      {perceivedExertion !== undefined && effort.name && (
        <Part title={t('perceivedExertion')}>
          <HeartRateZoneCard
            title={t(effort.name)}
            color="grey75"
            index={perceivedExertion - 1}
            description={effort.description}
            expanded
          />
        </Part>
      )}
      {zone && (
        <Part title={t('heartRateZone')}>
          <HeartRateZoneCard
            title={`${t(zone.title)} • `}
            color={zone.color}
            index={hrZone}
            formattedZones={getFormattedHeartRateZones(zones)}
            description={`hrzones:${zone.description}`}
            expanded
          />
        </Part>
      )}
      <CellFrame>
        <MenuListItem
          title={t('learnMore')}
          onPress={createLink(Routes.HeartRateInfo)}
          testID="button_learnMore"
        />
      </CellFrame>
    </View>
  );
}

const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 8 }}>
    <Text type="text_M_Em" role="heading" aria-level={2}>
      {title}
    </Text>
    {children}
  </View>
);
