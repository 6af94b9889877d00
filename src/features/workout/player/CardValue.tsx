import { StyleSheet } from 'react-native';
import { Text } from '@/components';

/** The figure to the right of an exercise: how much of it is to be done, or, while it goes on, what is measured. */
export const CardValue = ({ isActive, value }: { isActive: boolean; value: string }) => (
  <Text colorKey={isActive ? 'grey100' : 'grey50'} aria-hidden selectable={false} style={styles.value}>
    {value}
  </Text>
);

const styles = StyleSheet.create({
  value: { marginHorizontal: 16, fontVariant: ['tabular-nums'], pointerEvents: 'none' },
});
