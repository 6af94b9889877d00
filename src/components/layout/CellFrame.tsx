import { StyleSheet, View } from 'react-native';
import { AnimatedElevation, type AnimatedElevationProps } from './AnimatedElevation';

interface CellFrameProps extends AnimatedElevationProps {
  /** Clips the children to the rounded corners. */
  noOverflow?: boolean;
}

/** The standard card. */
export function CellFrame({ noOverflow, children, style, ...props }: CellFrameProps) {
  return (
    <AnimatedElevation {...props} style={[styles.card, style]}>
      <View style={[styles.content, noOverflow && styles.clipped]}>{children}</View>
    </AnimatedElevation>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  content: { width: '100%', borderRadius: 12 },
  clipped: { overflow: 'hidden' },
});
