import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CellFrame, InfoBox, InfoBoxTypes, Text } from '@/components';
import { useText } from '@/locales';
import type { MealInstructions } from '@/records/nutrition';

/** How the meal is made. */
export const InstructionsCard = memo(function InstructionsCard({
  instructions: { items, note },
}: {
  instructions: MealInstructions;
}) {
  const t = useText('nutrition');
  if (items.length === 0 && !note) return null;
  return (
    <CellFrame>
      <View style={styles.content}>
        <Text type="text_L_Em" role="heading" aria-level={2}>
          {t('stepByStep')}
        </Text>
        {items.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps of a recipe keep their places
          <View key={index} style={styles.step}>
            <Text type="text_M_Em" style={styles.number}>{`${index + 1}.`}</Text>
            <Text style={styles.text}>{step}</Text>
          </View>
        ))}
        {note && <InfoBox type={InfoBoxTypes.INFO} title={note.suffix} body={note.content} />}
      </View>
    </CellFrame>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  step: { flexDirection: 'row' },
  number: { width: 28 },
  text: { flex: 1 },
});
