import { Fragment, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CellFrame } from '@/components/layout/CellFrame';
import { OldCellFrame } from '@/components/layout/OldCellFrame';
import { TDLSeparator } from '@/components/layout/TDLSeparator';

interface CellWrapperProps<Item> {
  data?: readonly Item[] | null;
  renderCell?(item: Item, index: number): ReactNode;
  keyExtractor?(item: Item): string | undefined;
  /** After the rows. */
  children?: ReactNode;
  /** Draws a line between the rows and `children`. */
  childrenWithDividor?: boolean;
  withoutBackground?: boolean;
  useNewCellFrame?: boolean;
}

/** A short list as one card, with lines between its rows. */
export const CellWrapper: <Item>(props: CellWrapperProps<Item>) => ReactNode = memo(function CellWrapper({
  data,
  renderCell,
  keyExtractor,
  children,
  childrenWithDividor = false,
  withoutBackground = false,
  useNewCellFrame = false,
}: CellWrapperProps<unknown>) {
  const rows = (
    <>
      {data?.map((item, index) => (
        <Fragment key={keyExtractor?.(item) || `Cell_Item_${index}`}>
          {index > 0 && <TDLSeparator />}
          {renderCell?.(item, index)}
        </Fragment>
      ))}
      {childrenWithDividor && children && <TDLSeparator />}
      {children}
    </>
  );
  if (withoutBackground) return <View>{rows}</View>;
  if (useNewCellFrame) return <CellFrame>{rows}</CellFrame>;
  return (
    <View style={styles.inset}>
      <OldCellFrame>{rows}</OldCellFrame>
    </View>
  );
});

const styles = StyleSheet.create({
  inset: { marginHorizontal: 16 },
});
