import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { focusFrame } from './focusFrame';

interface ListItemFrameProps {
  /** What a screen reader says of a row that can be pressed. In other rows, it reads one text after the other. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
  children: ReactNode;
}

/** The size of a row. With `onPress`, the whole row can be pressed. */
export function ListItemFrame({ label, onPress, disabled, testID, children }: ListItemFrameProps) {
  if (!onPress) {
    return (
      <View testID={testID} style={styles.row}>
        {children}
      </View>
    );
  }
  return (
    <PressableVibration
      aria-label={label}
      onPress={onPress}
      disabled={disabled}
      testID={testID}
      style={[styles.row, focusFrame, disabled && styles.disabled]}
    >
      {children}
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  disabled: { opacity: 0.5 },
});
