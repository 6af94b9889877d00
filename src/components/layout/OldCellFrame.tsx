import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/theme/theme';

/** The older card, with a soft shadow of its own. `style` insets the visible card inside that shadow. */
export function OldCellFrame({ style, children, ...props }: ViewProps) {
  return (
    <View {...props} style={styles.shadow}>
      <View style={[styles.card, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: {
    borderRadius: 16,
    shadowColor: theme.colors.grey100,
    shadowOffset: { width: 0, height: 8 },
    shadowRadius: 16,
    shadowOpacity: 0.04,
  },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: theme.colors.foreground },
});
