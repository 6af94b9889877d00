import { memo } from 'react';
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
  const range = ranges[band];
  if (!range) return null;
  return (
    <View style={[styles.marker, { left: placeMarker(ranges, band, value, BAND_WIDTH) - width / 2 }]}>
      <Badge label={t(range.label)} color={range.color} />
      <View style={[styles.dot, { backgroundColor: fillOf(range.color) }]} />
    </View>
  );
}

const fillOf = (color: AssessmentRange['color']) =>
  theme.colors[getBadgeBackgroundColor(color, BadgeTypes.DEFAULT)];

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 50, paddingBottom: 22 },
  /** Wide enough for any badge, with its middle over the value. */
  marker: { position: 'absolute', top: -50, width, alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  bar: { flexDirection: 'row' },
  band: { width: BAND_WIDTH, height: 12 },
  first: { borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  last: { borderTopRightRadius: 6, borderBottomRightRadius: 6 },
  bound: { position: 'absolute', top: 20, left: -7 },
});
