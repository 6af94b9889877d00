import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/badge/Badge';
import { BadgeTypes, getBadgeBackgroundColor } from '@/components/badge/badgeColors';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { type AssessmentRange, findBand, placeMarker } from './assessmentRanges';

interface ColorBarIndicatorProps {
  /** In ascending order, without gaps. */
  ranges?: readonly AssessmentRange[];
  value: number;
}

const BAND_WIDTH = 0.16 * width;

/** A scale of coloured bands, and where a value falls on it. */
export const ColorBarIndicator = memo(function ColorBarIndicator({ ranges, value }: ColorBarIndicatorProps) {
  if (!ranges?.length) return null;
  const band = findBand(ranges, value);
  return (
    <View style={styles.box}>
      <View>
        {band !== undefined && <Marker ranges={ranges} band={band} value={value} />}
        <View style={styles.bar}>
          {ranges.map(({ range: [from], color }, index) => (
            <View
              key={from}
              style={[
                styles.band,
                { backgroundColor: fillOf(color) },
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
  ranges: readonly AssessmentRange[];
  band: number;
  value: number;
}

function Marker({ ranges, band, value }: MarkerProps) {
  const t = useText();
  const [badgeWidth, setBadgeWidth] = useState(76);
  const range = ranges[band];
  if (!range) return null;
  const left = placeMarker(ranges, band, value, BAND_WIDTH) - badgeWidth / 2;
  return (
    <View style={[styles.marker, { left }]}>
      <Badge
        label={t(range.label)}
        color={range.color}
        onLayout={({ nativeEvent }) => setBadgeWidth(nativeEvent.layout.width)}
      />
      <View style={[styles.dot, { backgroundColor: fillOf(range.color) }]} />
    </View>
  );
}

const fillOf = (color: AssessmentRange['color']) =>
  theme.colors[getBadgeBackgroundColor(color, BadgeTypes.DEFAULT)];

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 50, paddingBottom: 22 },
  marker: { position: 'absolute', top: -50, alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  bar: { flexDirection: 'row' },
  band: { width: BAND_WIDTH, height: 12 },
  first: { borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  last: { borderTopRightRadius: 6, borderBottomRightRadius: 6 },
  bound: { position: 'absolute', top: 20, left: -7 },
});
