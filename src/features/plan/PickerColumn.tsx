import { type KeyboardEvent, memo } from 'react';
import { type AccessibilityActionEvent, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { sliderRole } from '@/components/controls/roles';
import { snappingItem, useSnapping } from '@/components/scroll/useSnapping';
import { useLatestCallback } from '@/hooks/useLatestCallback';

interface PickerColumnProps {
  options: readonly { value: string | number }[];
  selected?: string;
  setSelected: (value: string) => void;
  /** What is chosen, for people who don't see the wheel. */
  label: string;
}

/** A wheel of values. The one in the middle is chosen; it can be turned by hand, by keys or by a screen reader. */
export const PickerColumn = memo(function PickerColumn({
  options,
  selected,
  setSelected,
  label,
}: PickerColumnProps) {
  const values = options.map(({ value }) => String(value));
  const index = values.indexOf(selected ?? '');
  const choose = (newIndex: number) => {
    const value = values[Math.min(Math.max(newIndex, 0), values.length - 1)];
    if (value !== undefined && value !== selected) setSelected(value);
  };
  const chooseValue = useLatestCallback((value: string) => choose(values.indexOf(value)));
  const { style, ...snapping } = useSnapping({
    index,
    itemSize: itemHeight,
    onSettled: choose,
  });

  const byKeys = {
    tabIndex: 0 as const,
    onKeyDown(event: KeyboardEvent) {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      choose(index + step);
    },
  };
  const byScreenReader = ({ nativeEvent }: AccessibilityActionEvent) =>
    choose(index + (nativeEvent.actionName === 'increment' ? 1 : -1));
  return (
    <View
      accessible
      {...sliderRole}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={values.length - 1}
      aria-valuenow={index}
      aria-valuetext={selected}
      onAccessibilityAction={byScreenReader}
      {...(Platform.OS === 'web' && byKeys)}
    >
      <ScrollView
        {...snapping}
        aria-hidden
        tabIndex={-1}
        nestedScrollEnabled
        bounces={false}
        style={[styles.wheel, style]}
        contentContainerStyle={styles.values}
      >
        {values.map((value) => (
          <Value key={value} value={value} isSelected={value === selected} onPress={chooseValue} />
        ))}
      </ScrollView>
    </View>
  );
});

interface ValueProps {
  value: string;
  isSelected: boolean;
  onPress: (value: string) => void;
}

/** With `memo`, a turn of the wheel draws only two values again, and not all of them. There can be hundreds. */
const Value = memo(function Value({ value, isSelected, onPress }: ValueProps) {
  // A mouse's wheel turns past several values at once, so most of them can only be pressed.
  const byMouse = { onClick: () => onPress(value) };
  return (
    <View style={[styles.value, snappingItem]} {...(Platform.OS === 'web' && byMouse)}>
      <Text type="text_L" colorKey={isSelected ? 'primary75' : 'grey50'} selectable={false}>
        {value}
      </Text>
    </View>
  );
});

const steps: { readonly [key: string]: number | undefined } = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

const itemHeight = 34;
const wheelHeight = 215;

const styles = StyleSheet.create({
  wheel: { width: 100, height: wheelHeight, flexGrow: 0 },
  values: { paddingVertical: (wheelHeight - itemHeight) / 2 },
  value: { width: 100, height: itemHeight, alignItems: 'center', justifyContent: 'center' },
});
