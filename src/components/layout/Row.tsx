import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type BoxProps, getBoxStyle } from './boxStyle';

export interface RowProps extends BoxProps, ViewProps {
  ref?: Ref<View>;
}

/** Lays its children out from left to right. */
export function Row({ style, ...props }: RowProps) {
  return <View {...props} style={[styles.row, getBoxStyle(props), style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
