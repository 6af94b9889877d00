import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { type BoxProps, getBoxStyle } from './boxStyle';

export interface ColumnProps extends BoxProps, ViewProps {
  ref?: Ref<View>;
}

/** Lays its children out from top to bottom. */
export function Column({ style, ...props }: ColumnProps) {
  return <View {...props} style={[getBoxStyle(props), style]} />;
}
