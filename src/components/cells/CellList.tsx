import type { FlashListProps, FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { type ComponentProps, type ReactNode, type Ref, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { TDLSeparator } from '@/components/layout/TDLSeparator';
import { HandledFlashList } from '@/components/scroll/HandledFlashList';
import { theme } from '@/theme/theme';

interface CellListProps<Item>
  extends Omit<ComponentProps<typeof HandledFlashList<Item>>, 'renderItem' | 'ItemSeparatorComponent'> {
  ref?: Ref<FlashListRef<Item>>;
  /** Draws the content of a row. Pass the same function each time: a new one makes all rows draw again. */
  renderItem: (info: ListRenderItemInfo<Item>) => ReactNode;
  /** The radius of the card's corners. */
  radius?: number;
  /** Keeps the card 16 points from the edges. */
  isPadded?: boolean;
}

/** A long list as one card: only the rows in sight exist. */
export function CellList<Item>({ renderItem, radius = 16, isPadded = false, ...props }: CellListProps<Item>) {
  const last = (props.data?.length || 1) - 1;

  const renderCell = useCallback<NonNullable<FlashListProps<Item>['renderItem']>>(
    (info) => (
      <View
        style={[
          styles.row,
          isPadded && styles.padded,
          info.index === 0 && { borderTopLeftRadius: radius, borderTopRightRadius: radius },
          info.index === last && { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
        ]}
      >
        {renderItem(info)}
        {info.index < last && <TDLSeparator style={styles.line} />}
      </View>
    ),
    [renderItem, radius, isPadded, last],
  );

  return <HandledFlashList {...props} renderItem={renderCell} />;
}

const styles = StyleSheet.create({
  row: { backgroundColor: theme.colors.foreground, overflow: 'hidden' },
  padded: { marginHorizontal: 16 },
  // The line takes no height of its own. When a new row follows the last one, that one gets a line, and the list
  // doesn't notice when a row grows by a single point.
  line: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
