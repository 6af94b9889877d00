import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { keyboardScrolling } from './keyboardScrolling';
import { ListRow } from './ListRow';
import { OffsetScrollView, type OffsetScrollViewProps } from './OffsetScrollView';
import { useOverflow } from './useOverflow';

interface HandledFlashListProps<Item>
  extends Omit<FlashListProps<Item>, 'onLayout' | 'renderScrollComponent'> {
  ref?: Ref<FlashListRef<Item>>;
  scrollValue?: SharedValue<number>;
  scrollEnabled?: boolean;
}

/**
 * A list for many rows. It scrolls only if the rows are higher than the list, or if it can be pulled down to refresh
 * it.
 */
export function HandledFlashList<Item>({
  scrollValue,
  onScroll,
  scrollEnabled = true,
  onContentSizeChange,
  contentContainerStyle,
  ...props
}: HandledFlashListProps<Item>) {
  // Called without the padding: the content's height that a list reports includes it.
  const { overflows, onViewLayout, onContentHeight } = useOverflow();
  const ScrollComponent = useMemo(
    () =>
      scrollValue &&
      ((scrollProps: OffsetScrollViewProps) => (
        <OffsetScrollView {...scrollProps} scrollValue={scrollValue} />
      )),
    [scrollValue],
  );
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      {...(overflows && keyboardScrolling)}
      CellRendererComponent={ListRow}
      {...props}
      contentContainerStyle={[props.onRefresh && styles.toTheEnd, contentContainerStyle]}
      renderScrollComponent={ScrollComponent}
      onScroll={scrollValue ? undefined : onScroll}
      scrollEventThrottle={16}
      scrollEnabled={(overflows || props.onRefresh !== undefined) && scrollEnabled}
      onLayout={onViewLayout}
      onContentSizeChange={(width, height) => {
        onContentHeight(height);
        onContentSizeChange?.(width, height);
      }}
    />
  );
}

const styles = StyleSheet.create({
  /** An iPhone only lets people pull at the content, not at the empty room below it. */
  toTheEnd: { flexGrow: 1 },
});
