import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import { Row, Text } from '@/components';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getNowAndThenLabels } from '@/utils/dateTexts';
import { drawBasisCurve } from './drawBasisCurve';
import { weightLossPredictionCurve } from './summaryTables';

interface SummaryWeightLossPredictionProps {
  startWeight: string;
  endWeight: string;
  months: number;
}

/** The way from today's weight to the one to come. */
export const SummaryWeightLossPrediction = memo(function SummaryWeightLossPrediction({
  startWeight,
  endWeight,
  months,
}: SummaryWeightLossPredictionProps) {
  const [now, then] = getNowAndThenLabels(months).labels;
  return (
    <View>
      <Svg aria-hidden width={chartWidth} height={chartHeight}>
        <LinearGradient id="weightLoss" x1="0" x2={chartWidth} y1="0" y2="0" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor={theme.colors.orange100} />
          <Stop offset="1" stopColor={theme.colors.primary75} />
        </LinearGradient>
        <Path d={curve} fill="none" stroke="url(#weightLoss)" strokeWidth={3} />
        <Marker x={9.5} y={37} color={theme.colors.orange100} />
        <Marker x={chartWidth - 9.4} y={119} color={theme.colors.primary75} />
      </Svg>
      <Row justifySpaceBetween>
        <View>
          <Text type="text_M_Em">{startWeight}</Text>
          <Text type="label_M" colorKey="grey50">
            {now}
          </Text>
        </View>
        <View style={styles.end}>
          <Text type="text_M_Em">{endWeight}</Text>
          <Text type="label_M" colorKey="grey50">
            {then}
          </Text>
        </View>
      </Row>
    </View>
  );
});

const Marker = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <Circle cx={x} cy={y} r={8} fill={theme.colors.background} stroke={color} strokeWidth={3} />
);

/** Between the margins of the page and of its card. */
const chartWidth = width - 64;
const chartHeight = 150;
const curveTop = 35;
const curveBottom = chartHeight - 30;

const highest = Math.max(...weightLossPredictionCurve);
const lowest = Math.min(...weightLossPredictionCurve);
const curve = drawBasisCurve(
  weightLossPredictionCurve.map((value, index) => [
    (index / (weightLossPredictionCurve.length - 1)) * chartWidth,
    curveTop + ((highest - value) / (highest - lowest)) * (curveBottom - curveTop),
  ]),
);

const styles = StyleSheet.create({
  end: { alignItems: 'flex-end' },
});
