import { StyleSheet, View } from 'react-native';
import { useNovelty } from '@/components';

/**
 * Lies over a sheet or dialog that has just opened, or over the tabs after a run, and takes the second half of a double
 * press. `shown` tells what is open, if another sheet can take its place.
 */
export const PressGuard = ({ shown }: { shown?: string }) =>
  useNovelty(shown) && <View style={styles.guard} />;

const styles = StyleSheet.create({
  // The colour can't be seen. Without one, phones would let the press through.
  guard: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001' },
});
