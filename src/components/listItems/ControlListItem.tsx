import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { CheckBox } from '@/components/controls/CheckBox';
import { Radio } from '@/components/controls/Radio';
import { spaceKey } from '@/components/controls/spaceKey';
import { Toggle } from '@/components/controls/Toggle';
import type { IconSet } from '@/components/icons';
import { Spinner } from '@/components/indicators/Spinner';
import type { ColorKey } from '@/theme/theme';
import { focusFrame } from './focusFrame';
import { ListItemBody } from './ListItemBody';

export const ControlListItemTypes = { CHECK_BOX: 'check_box', RADIO: 'radio', TOGGLE: 'toggle' } as const;
export type ControlListItemTypes = (typeof ControlListItemTypes)[keyof typeof ControlListItemTypes];

interface ControlListItemProps {
  title: string;
  icon?: IconSet;
  iconColor?: ColorKey;
  type?: ControlListItemTypes;
  isActive?: boolean;
  isDisabled?: boolean;
  /** A spinner takes the place of the control; the row can still be pressed. */
  isLoading?: boolean;
  /** Called with the state before the press; the caller decides on the new one. */
  onPress: (isActive: boolean) => void;
  testID?: string;
}

/** A row with a control at its end. The whole row is the control. */
export const ControlListItem = memo(function ControlListItem({
  title,
  icon,
  iconColor,
  type = ControlListItemTypes.CHECK_BOX,
  isActive = false,
  isDisabled = false,
  isLoading = false,
  onPress,
  testID,
}: ControlListItemProps) {
  const { role, Control } = controls[type];
  return (
    <PressableVibration
      {...spaceKey}
      role={role}
      aria-label={title}
      aria-checked={isActive}
      aria-busy={isLoading}
      disabled={isDisabled}
      onPress={() => onPress(isActive)}
      testID={testID}
      style={[styles.row, focusFrame, type === ControlListItemTypes.TOGGLE && styles.toggleRow]}
    >
      <ListItemBody title={title} icon={icon} iconColor={iconColor} />
      {isLoading ? <Spinner /> : <Control isActive={isActive} isDisabled={isDisabled} />}
    </PressableVibration>
  );
});

const controls = {
  [ControlListItemTypes.CHECK_BOX]: { role: 'checkbox', Control: CheckBox },
  [ControlListItemTypes.RADIO]: { role: 'radio', Control: Radio },
  [ControlListItemTypes.TOGGLE]: { role: 'switch', Control: Toggle },
} as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  toggleRow: { paddingVertical: 8 },
});
