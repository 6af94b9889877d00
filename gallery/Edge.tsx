import type { ReactNode } from 'react';
import { View } from 'react-native';

/** From edge to edge of the page, for what brings its own margins. */
export const Edge = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16 }}>{children}</View>
);
