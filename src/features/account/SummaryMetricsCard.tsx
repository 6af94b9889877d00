import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CellFrame, Row, Spacer, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { SurveySummary } from '@/records/user';
import { theme } from '@/theme/theme';
import { formatMetricHeight, formatMetricWeight } from '@/utils/unitConversion';
import { bmiRanges } from './bmiRanges';
import { SummaryTile } from './SummaryTile';

/** The person's figures, and where their body mass index lies. */
export const SummaryMetricsCard = memo(function SummaryMetricsCard({ summary }: { summary: SurveySummary }) {
  const t = useText('summaryView');
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const { bmi, client_age, client_weight, height_in_cm } = summary;
  const band = bmiRanges.find(({ range: [from, to] }) => from <= bmi && bmi < to);
  return (
    <CellFrame p={16}>
      <Row style={styles.tiles}>
        <SummaryTile label={t('age')} value={String(client_age)} />
        <SummaryTile label={t('height')} value={formatMetricHeight(height_in_cm, unitSystem)} />
        <SummaryTile label={t('weight')} value={formatMetricWeight(client_weight, unitSystem)} />
      </Row>
      <Spacer h={24} />
      <Text type="text_M_Em">
        {t('yourBmiIs')}{' '}
        <Text type="text_M_Em" colorKey={band?.color}>
          {bmi}
        </Text>
      </Text>
      <Spacer h={16} />
      <Row style={styles.scale}>
        {bmiRanges.map((range, index) => (
          <View key={range.label} style={styles.band}>
            <View
              style={[
                styles.bar,
                { backgroundColor: theme.colors[range.color] },
                index === 0 && styles.first,
                index === bmiRanges.length - 1 && styles.last,
              ]}
            />
            {range === band && <View style={[styles.marker, { borderColor: theme.colors[range.color] }]} />}
            <Text type="label_S_Em" center style={styles.label}>
              {t(range.label)}
            </Text>
            <Text type="label_S" colorKey="grey50" center>
              {range.sublabel}
            </Text>
          </View>
        ))}
      </Row>
      <Spacer h={16} />
      <Text type="label_M" colorKey="grey50">
        {t('mlAssessmentSummary:bmiStandsFor')}
      </Text>
    </CellFrame>
  );
});

const styles = StyleSheet.create({
  tiles: { gap: 4 },
  scale: { gap: 2 },
  band: { flex: 1 },
  /** A long word may stand out over its shorter neighbours. */
  label: { marginHorizontal: -5 },
  bar: { height: 4, marginBottom: 12 },
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  marker: {
    position: 'absolute',
    top: -6,
    alignSelf: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 3,
    backgroundColor: theme.colors.background,
  },
});
