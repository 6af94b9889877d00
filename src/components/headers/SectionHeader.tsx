import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';

/** The title above a section of a page. */
export const SectionHeader = memo(function SectionHeader({ title }: { title: string }) {
  return (
    <Text type="text_L_Em" role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
  );
});

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 32, paddingBottom: 16 },
});
