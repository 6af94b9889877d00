import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Lets a component reach from edge to edge of the page, because it has margins of its own. */
export const Edge = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16 }}>{children}</View>
);
