import { StyleSheet } from 'react-native';
import { PressableVibration, Text } from '@/components';
import { spaceKey } from '@/components/controls/spaceKey';
import { theme } from '@/theme/theme';
import type { PickableDay } from './listPickableDays';

interface ReschedulePickerItemProps {
  day: PickableDay;
  selected: boolean;
  disabled: boolean;
  onPress: (day: number) => void;
}

/** A weekday to switch on or off. A day whose workout is done can't be changed. */
export function ReschedulePickerItem({ day, selected, disabled, onPress }: ReschedulePickerItemProps) {
  const { label, value, completed } = day;
  return (
    <PressableVibration
      {...spaceKey}
      role="checkbox"
      aria-checked={selected}
      aria-label={label}
      disabled={disabled || completed}
      takesQuickPresses
      onPress={() => onPress(value)}
      testID={`button_rescheduleDay_${value}`}
      style={[styles.day, selected && styles.selected, completed && styles.completed]}
    >
      <Text type="text_M_Em" colorKey={selected ? 'grey0' : 'grey100'} selectable={false}>
        {label.charAt(0)}
      </Text>
    </PressableVibration>
  );
}

const size = 40;

const styles = StyleSheet.create({
  day: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.nbackground,
  },
  selected: { backgroundColor: theme.colors.primary75 },
  completed: { opacity: 0.3 },
});
