import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Badge } from '@/components/badge/Badge';
import { BadgeTypes, getBadgeBackgroundColor } from '@/components/badge/badgeColors';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { type AssessmentRange, findBand, placeLabel, placeMarker } from './assessmentRanges';

interface ColorBarIndicatorProps {
  /** In ascending order, without gaps. */
  ranges?: readonly AssessmentRange[];
  value: number;
}

/** A scale of coloured bands, and where a value falls on it. */
export const ColorBarIndicator = memo(function ColorBarIndicator({ ranges, value }: ColorBarIndicatorProps) {
  const bandWidth = 0.16 * useWindowDimensions().width;
  if (!ranges?.length) return null;
  const band = findBand(ranges, value);
  return (
    <View style={styles.box}>
      <View>
        {band !== undefined && (
          <Marker
            range={ranges[band]}
            place={placeMarker(ranges, band, value, bandWidth)}
            barWidth={ranges.length * bandWidth}
          />
        )}
        <View style={styles.bar}>
          {ranges.map(({ range: [from], color }, index) => (
            <View
              key={from}
              style={[
                styles.band,
                { width: bandWidth, backgroundColor: fillOf(color) },
                index === 0 && styles.first,
                index === ranges.length - 1 && styles.last,
              ]}
            >
              {index > 0 && (
                <Text type="label_S" colorKey="grey50" numberOfLines={1} style={styles.bound}>
                  {from}
                </Text>
              )}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
});

interface MarkerProps {
  range?: AssessmentRange;
  /** The marker's distance from the left end of the bar, in points. */
  place: number;
  barWidth: number;
}

function Marker({ range, place, barWidth }: MarkerProps) {
  const t = useText();
  const [labelWidth, setLabelWidth] = useState(0);
  if (!range) return null;
  const translateX = placeLabel(place, labelWidth, barWidth) - place;
  return (
    <View style={[styles.marker, { left: place - markerWidth / 2 }]}>
      <Badge
        label={t(range.label)}
        color={range.color}
        onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
        style={{ transform: [{ translateX }] }}
      />
      <View style={[styles.dot, { backgroundColor: fillOf(range.color) }]} />
    </View>
  );
}

const fillOf = (color: AssessmentRange['color']) =>
  theme.colors[getBadgeBackgroundColor(color, BadgeTypes.DEFAULT)];

/** Wide enough for any badge. The badge is centred in it, above the value. */
const markerWidth = 300;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 50, paddingBottom: 22 },
  marker: { position: 'absolute', top: -50, width: markerWidth, alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  bar: { flexDirection: 'row' },
  band: { height: 12 },
  first: { borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  last: { borderTopRightRadius: 6, borderBottomRightRadius: 6 },
  bound: { position: 'absolute', top: 20, left: -7 },
});
