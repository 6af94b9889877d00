import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { useBottomBar } from './useBottomBar';

export interface TDLFooterProps {
  /** How much higher it stands than at the lower end of the screen, or than right above the keyboard. */
  heightBelow?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The bar at the bottom that holds a screen's action buttons. */
export function TDLFooter({ heightBelow, style, children }: TDLFooterProps) {
  const handleLayout = useBottomBar(heightBelow);
  return (
    <View onLayout={handleLayout} style={[styles.bar, isIOS && styles.shadow, style]}>
      {children}
      {!isIOS && <View style={styles.line} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, paddingBottom: theme.footer, backgroundColor: theme.colors.nbackground },
  shadow: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: -0.5 },
    shadowRadius: 0,
    shadowOpacity: 0.1,
  },
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: 1, backgroundColor: theme.colors.grey10 },
});
