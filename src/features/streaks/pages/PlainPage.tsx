import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme/theme';

/** A page without a picture at its top. It leaves room for the phone's status bar. */
export const PlainPage = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>{children}</View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingTop: theme.headers.inner,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
});
