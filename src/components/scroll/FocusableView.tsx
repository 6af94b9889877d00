import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useLatestCallback } from '@/hooks/useLatestCallback';

interface FocusableViewProps {
  isFocused: boolean;
  /** Called with the height of the item while it is focused, and again when that changes. */
  onFocus: (height: number) => void;
  children?: ReactNode;
}

/** An item of a horizontal list, as high as its own content. */
export function FocusableView({ isFocused, onFocus, children }: FocusableViewProps) {
  const [height, setHeight] = useState(0);

  const reportHeight = useLatestCallback(onFocus);
  useEffect(() => {
    if (isFocused && height > 0) reportHeight(height);
  }, [isFocused, height, reportHeight]);

  return (
    <View
      style={{ alignSelf: 'baseline', width: '100%' }}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
      }}
    >
      {children}
    </View>
  );
}
