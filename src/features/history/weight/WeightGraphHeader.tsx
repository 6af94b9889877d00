import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Button, ButtonTypes, Row, SlidingSelector, Text } from '@/components';
import { WeightGraphTypes } from '@/constants/weight';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { getGraphTitle } from './weightTexts';

interface WeightGraphHeaderProps {
  hasEntries: boolean;
  type: WeightGraphTypes;
  onSelect: (type: WeightGraphTypes) => void;
}

const periods: WeightGraphTypes[] = [WeightGraphTypes.WEEK, WeightGraphTypes.MONTH, WeightGraphTypes.YEAR];

/** Names the chart and chooses its period. */
export function WeightGraphHeader({ hasEntries, type, onSelect }: WeightGraphHeaderProps) {
  const t = useText('weight');
  const weekStart = useSelector(selectors.user.getWeekStart);

  const select = (index: number) => {
    const period = periods[index] ?? type;
    Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_GRAPH_TOGGLE, { period });
    onSelect(period);
  };

  return (
    <View>
      <Row alignCenter justifySpaceBetween style={styles.titles}>
        <Text type="text_L_Em" role="heading" aria-level={2}>
          {t('weight')}
        </Text>
        {hasEntries && (
          <Button
            label={t('seeAll')}
            type={ButtonTypes.FRAMELESS}
            onPress={openHistory}
            testID="button_seeAllHistory"
          />
        )}
      </Row>
      {hasEntries && (
        <>
          <SlidingSelector
            options={periods}
            selected={periods.indexOf(type)}
            onSelect={select}
            translationPrefix="units:"
          />
          <Text type="text_M_Em" style={styles.period}>
            {getGraphTitle(type, weekStart)}
          </Text>
        </>
      )}
    </View>
  );
}

function openHistory() {
  Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_SEE_ALL);
  navigate(Routes.MeNavigator, { screen: Routes.WeightHistory });
}

const styles = StyleSheet.create({
  titles: { paddingHorizontal: 16, paddingTop: 32 },
  period: { paddingHorizontal: 16, paddingVertical: 16 },
});
