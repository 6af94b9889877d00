import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkupText } from '@/components/text/MarkupText';
import { Text } from '@/components/text/Text';
import { type TextKey, useText } from '@/locales';
import { type ColorKey, theme } from '@/theme/theme';
import { keepTogether } from '@/utils/texts';

interface HeartRateZoneCardProps {
  title: string;
  /** The colour of the badge. */
  color: ColorKey;
  /** Counted from 0. The badge shows it counted from 1. */
  index: number;
  /** The ranges of all zones: "< 110", "110 - 145" and so on. */
  formattedZones?: readonly string[];
  /** Shown when the card is expanded. */
  description: TextKey;
  expanded?: boolean;
}

/** How hard an exercise should feel: a heart-rate zone with its range, or an effort from 1 to 10. */
export const HeartRateZoneCard = memo(function HeartRateZoneCard({
  title,
  color,
  index,
  formattedZones = [],
  description,
  expanded = false,
}: HeartRateZoneCardProps) {
  const t = useText('hrzones');
  const range = formattedZones[index];
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={[styles.badge, { backgroundColor: theme.colors[color] }]}>
          <Text type="text_M_Em" colorKey={color === 'orange100' ? 'grey100' : 'grey0'}>
            {index + 1}
          </Text>
        </View>
        <Text type="text_M_Em" style={styles.title}>
          {title}
          {range && (
            <Text>
              {keepTogether(`${range} `)}
              <Text uppercase>{t('bpm')}</Text>
            </Text>
          )}
        </Text>
      </View>
      {expanded && <MarkupText type="text_S" textKey={description} elements={{ b: { type: 'text_M_Em' } }} />}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 8, padding: 16, borderRadius: 12, backgroundColor: theme.colors.foreground },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  title: { flex: 1 },
});
