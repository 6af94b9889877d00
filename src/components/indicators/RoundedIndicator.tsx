import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Row } from '@/components/layout/Row';
import { theme } from '@/theme/theme';

interface RoundedIndicatorProps {
  /** 1 is complete; more shows the same. */
  percentage: number;
  children?: ReactNode;
}

const pillHeight = 40;
/** The radius of the pill's round ends, measured to the middle of the line. */
const radius = pillHeight / 2 - 1;
const narrowest = pillHeight + 2;

/** A pill around its children whose outline fills clockwise from the top. */
export const RoundedIndicator = memo(function RoundedIndicator({
  percentage,
  children,
}: RoundedIndicatorProps) {
  const [width, setWidth] = useState(narrowest);
  const straight = Math.max(width - narrowest, 0);
  const length = 2 * straight + 2 * Math.PI * radius;
  const completed = Math.min(percentage, 1) * length;
  const outline = outlinePath(width / 2, straight / 2);

  return (
    <View style={styles.pill} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View aria-hidden style={styles.outline}>
        <Svg width={width} height={pillHeight} fill="none">
          <Path d={outline} stroke={theme.colors.grey10} strokeWidth={1} />
          {completed > 0 && (
            <Path
              d={outline}
              stroke={theme.colors.primary75}
              strokeWidth={2}
              strokeDasharray={`${completed} ${length}`}
            />
          )}
        </Svg>
      </View>
      <Row alignCenter justifyCenter height={pillHeight}>
        {children}
      </Row>
    </View>
  );
});

function outlinePath(center: number, halfStraight: number) {
  const [top, bottom] = [1, pillHeight - 1];
  const [left, right] = [center - halfStraight, center + halfStraight];
  const turn = `A${radius} ${radius} 0 0 1`;
  return `M${center} ${top}H${right}${turn} ${right} ${bottom}H${left}${turn} ${left} ${top}Z`;
}

const styles = StyleSheet.create({
  pill: { minWidth: narrowest, paddingHorizontal: 10, alignSelf: 'flex-start' },
  outline: { position: 'absolute', top: 0, left: 0 },
});
