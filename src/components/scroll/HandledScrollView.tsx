import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { keyboardScrolling } from './keyboardScrolling';
import { OffsetScrollView, type OffsetScrollViewProps } from './OffsetScrollView';
import { useOverflow } from './useOverflow';

export interface HandledScrollViewProps
  extends Omit<OffsetScrollViewProps, 'children' | 'contentContainerStyle' | 'onLayout' | 'scrollEnabled'> {
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
}

/** Scrolls only if its content is higher than the view. `onScroll` isn't called if there is a `scrollValue`. */
export function HandledScrollView({
  children,
  scrollValue,
  onScroll,
  scrollEnabled = true,
  ...props
}: HandledScrollViewProps) {
  const { overflows, onViewLayout, onContentHeight } = useOverflow(props.contentContainerStyle);
  return (
    <OffsetScrollView
      showsVerticalScrollIndicator={false}
      {...(overflows && keyboardScrolling)}
      {...props}
      scrollValue={scrollValue}
      onScroll={scrollValue ? undefined : onScroll}
      scrollEnabled={overflows && scrollEnabled}
      onLayout={onViewLayout}
    >
      <View onLayout={({ nativeEvent }) => onContentHeight(nativeEvent.layout.height)}>{children}</View>
    </OffsetScrollView>
  );
}
