import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { PressableVibration } from '@/components/buttons/pressables';
import { joinLabels } from '@/components/listItems/joinLabels';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';

export const ActionBarTypes = { DARK: 'dark', LIGHT: 'light' } as const;
export type ActionBarTypes = (typeof ActionBarTypes)[keyof typeof ActionBarTypes];

interface ActionProps {
  type?: ActionBarTypes;
  label: string;
  context?: string;
  onPress: () => void;
  testID?: string;
}

/** A button of an `ActionBar`. */
export const Action = memo(function Action({
  type = ActionBarTypes.LIGHT,
  label,
  context,
  onPress,
  testID,
}: ActionProps) {
  const [isPressed, setIsPressed] = useState(false);
  const isDark = type === ActionBarTypes.DARK;
  return (
    <PressableVibration
      aria-label={joinLabels(label, context)}
      testID={testID}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={styles.button}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, isDark ? shade.dark : shade.light, { opacity: isPressed ? 1 : 0 }]}
      />
      <Text type="text_M_Em" colorKey={isDark ? 'grey0' : 'grey100'} center numberOfLines={1}>
        {label}
      </Text>
    </PressableVibration>
  );
});

const transition = { transitionProperty: 'opacity', transitionDuration: 300 } as const;

const shade = css.create({
  /** As round as the bar that floats around the buttons. Cutting them off there would hide the ring of the focus. */
  dark: { ...transition, backgroundColor: theme.colors.grey75, borderRadius: 12 },
  light: { ...transition, backgroundColor: theme.colors.primary10 },
});

const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 4,
  },
});
