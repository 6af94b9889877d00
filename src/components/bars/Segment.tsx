import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { tabRole } from '@/components/controls/roles';
import { spaceKey } from '@/components/controls/spaceKey';
import { Text } from '@/components/text/Text';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';

export interface SegmentOption {
  key: string;
  /** Key of its text. */
  label: string;
}

export interface SegmentBox {
  x: number;
  width: number;
}

interface SegmentProps {
  option: SegmentOption;
  isFocused: boolean;
  onPress: () => void;
  /** Called with the tab's position and width while it is selected. */
  onFocus: (box: SegmentBox) => void;
  style?: StyleProp<ViewStyle>;
}

/** A tab of a `SegmentBar`. */
export function Segment({ option, isFocused, onPress, onFocus, style }: SegmentProps) {
  const t = useText();
  const label = t.dynamic(option.label);
  const [{ x, width }, setBox] = useState<SegmentBox>({ x: 0, width: 0 });

  const report = useLatestCallback(onFocus);
  useEffect(() => {
    if (isFocused && width > 0) report({ x, width });
  }, [isFocused, x, width, report]);

  return (
    <PressableVibration
      {...spaceKey}
      role={tabRole}
      aria-label={label}
      aria-selected={isFocused}
      testID={`button_segment_${option.label}`}
      onPress={onPress}
      onLayout={({ nativeEvent: { layout } }) =>
        setBox((box) => ({ x: layout.x, width: layout.width || box.width }))
      }
      style={[styles.segment, style]}
    >
      <Text numberOfLines={1}>{label}</Text>
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  segment: { alignItems: 'center', padding: 16, marginHorizontal: 4 },
});
