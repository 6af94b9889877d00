import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line, Polyline } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { PressableVibration, Text } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { effectElevationSmall, theme } from '@/theme/theme';
import { formatMetricWeight, roundToUnitSystem } from '@/utils/unitConversion';
import type { WeightGraphData, WeightPoint } from './createWeightGraphData';

interface WeightChartProps {
  data: WeightGraphData;
  /** Without any weight a pale line holds the place. */
  hasEntries: boolean;
}

/** The weights on a line. A press on a point shows its weight. */
export function WeightChart({ data, hasEntries }: WeightChartProps) {
  const t = useText('weight');
  const { xDomain, yDomain, points } = data;
  const scale = createScale(useWindowDimensions().width - 16, xDomain.length, yDomain);
  return (
    <View style={[styles.chart, { width: scale.width }]}>
      <Drawing data={data} scale={scale} color={theme.colors[hasEntries ? 'primary75' : 'grey25']} />
      {hasEntries && (
        <>
          <Marks data={data} scale={scale} />
          <Points data={data} scale={scale} />
        </>
      )}
      {points.length === 0 && (
        <View style={styles.notice}>
          <Text colorKey="grey50">{t('noData')}</Text>
        </View>
      )}
    </View>
  );
}

interface PartProps {
  data: WeightGraphData;
  scale: Scale;
}

function Drawing({ data, scale, color }: PartProps & { color: string }) {
  const { yDomain, points, shadowPoints, trace } = data;
  const { width, left, right, toX, toY } = scale;
  const corners = [...points].sort((a, b) => a.x - b.x);
  const line = [...trace, ...corners].map(({ x, y }) => `${toX(x)},${toY(y)}`).join(' ');
  return (
    <Svg aria-hidden width={width} height={chartHeight}>
      {yDomain.map((mark) => (
        <Line
          key={mark}
          x1={left}
          x2={right}
          y1={toY(mark)}
          y2={toY(mark)}
          stroke={theme.colors.grey25}
          strokeDasharray="4 4"
        />
      ))}
      <Polyline points={line} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />
      {shadowPoints.map(({ x, y }) => (
        <Circle key={`${x} ${y}`} cx={toX(x)} cy={toY(y)} r={8} fill={theme.colors.grey100} opacity={0.1} />
      ))}
      {points.map(({ x, y }) => (
        <Circle
          key={`${x} ${y}`}
          cx={toX(x)}
          cy={toY(y)}
          r={6}
          fill={color}
          stroke={theme.colors.grey0}
          strokeWidth={2}
        />
      ))}
    </Svg>
  );
}

/** What stands at the axes. */
function Marks({ data: { xDomain, yDomain }, scale: { right, toX, toY, gap } }: PartProps) {
  const units = useSelector(selectors.user.getUnitSystem);
  return (
    <View aria-hidden style={styles.marks}>
      {yDomain.map((mark) => (
        <Text
          key={mark}
          type="label_M"
          colorKey="grey50"
          style={[styles.mark, { left: right + 8, top: toY(mark) - 8 }]}
        >
          {roundToUnitSystem(mark, units)}
        </Text>
      ))}
      {xDomain.map((label, index) => {
        const left = toX(index + 1) - gap / 2;
        return (
          <Text
            key={left}
            type="label_S"
            colorKey="grey50"
            center
            numberOfLines={1}
            style={[styles.mark, { left, top: bottom + 8, width: gap }]}
          >
            {label}
          </Text>
        );
      })}
    </View>
  );
}

function Points({ data: { xDomain, points }, scale: { width, toX, toY, gap } }: PartProps) {
  const units = useSelector(selectors.user.getUnitSystem);
  const [pressed, setPressed] = useState<WeightPoint>();
  // If the weight has been corrected since the press, its point is gone, and nothing is shown.
  const shown = points.find(({ x, y }) => x === pressed?.x && y === pressed.y);
  const write = ({ y }: WeightPoint) => formatMetricWeight(y, units, 1);
  const touchWidth = Math.min(gap, touchSide);
  return (
    <>
      {points.map((point) => (
        <PressableVibration
          key={`${point.x} ${point.y}`}
          aria-label={`${xDomain[point.x - 1]}: ${write(point)}`}
          takesQuickPresses
          onPressIn={() => setPressed(undefined)}
          onPress={() => setPressed(point)}
          style={[
            styles.point,
            { left: toX(point.x) - touchWidth / 2, top: toY(point.y) - touchSide / 2, width: touchWidth },
          ]}
          testID="button_weightPoint"
        />
      ))}
      {shown && (
        <PressableVibration
          aria-hidden
          onPress={() => setPressed(undefined)}
          style={[
            styles.tooltip,
            {
              left: Math.min(Math.max(toX(shown.x) - tooltipWidth / 2, 0), width - tooltipWidth),
              top: toY(shown.y) - tooltipHeight - 12,
            },
          ]}
        >
          <Text type="label_M_Em" colorKey="grey0">
            {write(shown)}
          </Text>
        </PressableVibration>
      )}
    </>
  );
}

const chartHeight = 200;
/** The upper and the lower edge of the area in which the line is drawn. */
const top = 12;
const bottom = chartHeight - 24;
const touchSide = 44;
const tooltipWidth = 80;
const tooltipHeight = 28;

type Scale = ReturnType<typeof createScale>;

function createScale(width: number, places: number, marks: readonly number[]) {
  const [lowest = 0, highest = 1] = [marks[0], marks.at(-1)];
  const left = 8;
  const right = width - 40;
  const gap = (right - left) / (places + 0.5);
  return {
    width,
    left,
    right,
    /** Between two places. */
    gap,
    toX: (x: number) => left + x * gap,
    toY: (y: number) => bottom - ((y - lowest) / (highest - lowest)) * (bottom - top),
  };
}

const styles = StyleSheet.create({
  chart: { height: chartHeight, marginHorizontal: 8, marginBottom: 16 },
  marks: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  mark: { position: 'absolute' },
  point: { position: 'absolute', height: touchSide },
  tooltip: {
    ...effectElevationSmall,
    position: 'absolute',
    width: tooltipWidth,
    height: tooltipHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.colors.grey100,
  },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
