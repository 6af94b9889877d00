import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Button, ButtonSizes, CellWrapper, FetchLoader, Row, Text } from '@/components';
import { WeightLogSources } from '@/constants/weight';
import { selectors } from '@/core/selectors';
import { WeightGraph } from '@/features/history/weight/WeightGraph';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { max0 } from '@/utils/numbers';
import { formatMetricWeight } from '@/utils/unitConversion';

/** How much weight the person has lost, and how much is left to their target. */
export function WeightProgress() {
  const t = useText('weight');
  const units = useSelector(selectors.user.getUnitSystem);
  const { lost, left } = useSelector(selectors.user.getLostAndLeftKg);
  const { loading } = useSelector(selectors.ui.getOnSync.weight);
  const write = (kilograms: number) => ({ amount: formatMetricWeight(kilograms, units, 1) });
  return (
    <>
      <WeightGraph />
      <CellWrapper>
        <FetchLoader showing={loading} />
        <Row alignCenter justifySpaceBetween style={styles.content}>
          <View style={styles.texts}>
            <Text type="text_M_Em">{t('amountLost', write(max0(lost)))}</Text>
            <Text type="text_S" colorKey="grey75">
              {t('amountLeftUntilTargetGoal', write(left))}
            </Text>
          </View>
          <Button
            label={`+ ${t('logWeight')}`}
            size={ButtonSizes.SMALL}
            textType="text_S_Em"
            onPress={openLog}
            testID="button_logWeight"
          />
        </Row>
      </CellWrapper>
    </>
  );
}

function openLog() {
  Analytics.maybeLogCustomEvent(AnalyticsEvents.WEIGHT_LOG_PROFILE);
  navigate(Routes.MeNavigator, { screen: Routes.WeightLog, params: { source: WeightLogSources.PROFILE } });
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 12 },
  texts: { flex: 1, gap: 4 },
});
