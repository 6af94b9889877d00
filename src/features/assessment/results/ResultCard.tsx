import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CellFrame, Text } from '@/components';

export const ResultCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <CellFrame>
    <View style={styles.card}>
      <Text type="text_L_Em" role="heading" aria-level={2} center>
        {title}
      </Text>
      {children}
    </View>
  </CellFrame>
);

const styles = StyleSheet.create({ card: { gap: 16, padding: 16 } });
