import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { theme } from '@/theme/theme';

/** A page of the gallery. */
export function Showcase({ title, children }: { title: string; children: ReactNode }) {
  return (
    // With a `tabIndex`, the keyboard can scroll the page even if there is no control on it.
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      <Text type="title_M" role="heading" aria-level={1}>
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

interface SpecimenProps {
  label: string;
  /** Side by side, in several lines if necessary. */
  inRow?: boolean;
  children: ReactNode;
}

/** One component in the states that its label names. */
export function Specimen({ label, inRow, children }: SpecimenProps) {
  return (
    <View style={styles.specimen}>
      <Text type="label_M" colorKey="grey75">
        {label}
      </Text>
      <View style={inRow ? styles.row : styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.background },
  content: { padding: 16, paddingBottom: theme.footer, gap: 24 },
  specimen: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  column: { gap: 12 },
});
