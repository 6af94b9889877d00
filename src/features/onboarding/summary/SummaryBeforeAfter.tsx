import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CellFrame, Text } from '@/components';
import { Picture, SummaryAfter, SummaryBefore } from '@/components/images';
import { type TextName, useText } from '@/locales';
import { theme } from '@/theme/theme';

interface BodyChange {
  label: TextName<'summaryView'>;
  value: string;
}

export const SummaryBeforeAfter = memo(function SummaryBeforeAfter({
  changes,
}: {
  changes: readonly BodyChange[];
}) {
  const t = useText('summaryView');
  return (
    <CellFrame p={16}>
      <Text type="text_L_Em" center role="heading" aria-level={2}>
        {t('bodyChangeEstimations')}
      </Text>
      <View style={styles.scene}>
        <Picture image={SummaryBefore} style={styles.figure} />
        <Picture image={SummaryAfter} style={styles.figure} />
        <LinearGradient colors={fade} style={styles.fade} />
        <View style={styles.changes}>
          {changes.map(({ label, value }) => (
            <View key={label}>
              <Text type="label_M" center>
                {t(label)}
              </Text>
              <Text type="text_M_Em" colorKey="primary75" center>
                {value}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </CellFrame>
  );
});

/** Towards the top, the pictures fade into the white of the card. */
const fade = [theme.colors.foreground, theme.colors.backgroundTransparent] as const;

const styles = StyleSheet.create({
  scene: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  figure: { height: 212, maxWidth: '42%' },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: 48 },
  changes: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'space-evenly' },
});
