import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme/theme';
import { Column, type ColumnProps } from './Column';

interface TDLSeparatorProps extends ColumnProps {
  /** As tall as the row it stands in. */
  vertical?: boolean;
}

/** A line of one point; the box props place it. */
export function TDLSeparator({ vertical, ...props }: TDLSeparatorProps) {
  return (
    <Column {...props}>
      <View style={vertical ? styles.vertical : styles.horizontal} />
    </Column>
  );
}

const styles = StyleSheet.create({
  horizontal: { height: 1, backgroundColor: theme.colors.grey10 },
  vertical: { width: 1, flex: 1, backgroundColor: theme.colors.grey10 },
});
