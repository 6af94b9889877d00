import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CellFrame, Text } from '@/components';

interface ExplainedCardProps {
  explanation?: string;
  children: ReactNode;
}

/** A setting, with an explanation below it. */
export const ExplainedCard = ({ explanation, children }: ExplainedCardProps) => (
  <View style={styles.setting}>
    <CellFrame noOverflow>{children}</CellFrame>
    {explanation && (
      <Text type="label_M" colorKey="grey50" style={styles.explanation}>
        {explanation}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  setting: { marginTop: 16, marginHorizontal: 16 },
  explanation: { marginTop: 8, marginHorizontal: 16 },
});
