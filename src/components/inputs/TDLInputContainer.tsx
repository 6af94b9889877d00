import { memo, type ReactNode, useEffect, useState } from 'react';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { PressableVibration } from '@/components/buttons/pressables';
import { Icon, IconClose, type IconSet, IconSizes, IconWarning } from '@/components/icons';
import { ExpandingContainer } from '@/components/layout/ExpandingContainer';
import { useSwitch } from '@/components/motion/useSwitch';
import { Text } from '@/components/text/Text';
import { staysInField } from '@/hooks/staysInField';
import { useText } from '@/locales';
import { isIOS } from '@/theme/screen';
import { theme } from '@/theme/theme';

/** The kind of the note under a field. */
export const TDLInputDisclaimerTypes = { ERROR: 'error', INFORMATION: 'information' } as const;
export type TDLInputDisclaimerTypes = (typeof TDLInputDisclaimerTypes)[keyof typeof TDLInputDisclaimerTypes];

export interface TDLInputContainerProps {
  /** The label. It lies where the text will be, and floats up to make room for it. */
  placeholder?: string;
  isFocused?: boolean;
  isEmpty?: boolean;
  /** The note under the frame. */
  disclaimer?: string;
  disclaimerType?: TDLInputDisclaimerTypes;
  disabled?: boolean;
  /** Offers a button that clears the field, while there is something to clear. */
  onClear?: () => void;
  /** Shown at the left end. */
  icon?: IconSet;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const { colors } = theme;

/** The frame of every input: its label, its content and the note underneath. */
export const TDLInputContainer = memo(function TDLInputContainer({
  placeholder,
  isFocused = false,
  isEmpty = false,
  disclaimer = '',
  disclaimerType = TDLInputDisclaimerTypes.ERROR,
  disabled = false,
  onClear,
  icon,
  style,
  children,
}: TDLInputContainerProps) {
  const focus = useSwitch(isFocused, false);
  const inactivity = useSwitch(disabled);
  const hasError = disclaimerType === TDLInputDisclaimerTypes.ERROR && disclaimer !== '';

  const frame = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(inactivity.value, [0, 1], [colors.foreground, colors.grey10]),
    borderColor: hasError
      ? colors.red100
      : interpolateColor(focus.value, [0, 1], [colors.grey10, colors.primary75]),
  }));
  const content = useAnimatedStyle(() => ({ opacity: 1 - inactivity.value / 2 }));

  return (
    <View style={styles.container} {...(disabled && outOfUse)}>
      <Animated.View style={[styles.frame, style, frame]}>
        {placeholder && (
          <Label
            text={placeholder}
            isFloating={isFocused || !isEmpty}
            isFocused={isFocused && !disabled}
            hasError={hasError}
            left={icon ? framePadding + iconRoom : framePadding}
          />
        )}
        <Animated.View style={[styles.content, content]}>
          {icon && (
            <View style={styles.icon}>
              <Icon icon={icon} color="grey50" />
            </View>
          )}
          <View style={styles.value}>{children}</View>
          {onClear && isFocused && !isEmpty && <ClearButton onPress={onClear} />}
        </Animated.View>
      </Animated.View>
      <Note text={disclaimer} type={disclaimerType} />
    </View>
  );
});
TDLInputContainer.displayName = 'TextInput';

const outOfUse = { role: 'group', 'aria-disabled': true } as const;

interface LabelProps {
  text: string;
  isFloating: boolean;
  isFocused: boolean;
  hasError: boolean;
  left: number;
}

/** The field inside carries the same name, so a screen reader passes over this one. */
function Label({ text, isFloating, isFocused, hasError, left }: LabelProps) {
  const height = useSwitch(isFloating, false);
  const place = useAnimatedStyle(() => ({
    top: interpolate(height.value, [0, 1], [21, 12]),
    fontSize: interpolate(height.value, [0, 1], [17, 13]),
    lineHeight: interpolate(height.value, [0, 1], [22, 16]),
    color: labelColor(height, isFocused, hasError),
  }));
  return (
    <Animated.Text
      aria-hidden
      numberOfLines={1}
      allowFontScaling={false}
      style={[styles.label, { left }, place]}
    >
      {text}
    </Animated.Text>
  );
}

function labelColor(height: SharedValue<number>, isFocused: boolean, hasError: boolean) {
  'worklet';
  if (hasError) return colors.red100;
  return isFocused
    ? interpolateColor(height.value, [0, 1], [colors.grey50, colors.primary75])
    : colors.grey50;
}

/** Only there while the field has the focus. If a press took that away, the button would be gone before it could act. */
function ClearButton({ onPress }: { onPress: () => void }) {
  const t = useText();
  return (
    <View style={styles.clear}>
      <PressableVibration
        {...staysInField}
        tabIndex={-1}
        aria-label={t('clear')}
        testID="button_resetText"
        hitSlop={besideText}
        onPress={onPress}
      >
        <Icon icon={IconClose} color="grey100" />
      </PressableVibration>
    </View>
  );
}

const clearMargin = 8;
/**
 * Towards the text, the button's touch area ends early. Somebody who touches the end of the text wants to go on writing
 * there, not to clear it.
 */
const besideText = { ...theme.hitSlop, left: clearMargin };

/** The line under a field that says what is wrong with it, or what is asked. */
export function Note({ text, type }: { text: string; type: TDLInputDisclaimerTypes }) {
  // When `text` becomes empty, the note folds away. Until it is closed, it shows its last words.
  const [words, setWords] = useState(text);
  if (text && text !== words) setWords(text);
  const isError = type === TDLInputDisclaimerTypes.ERROR;
  const color = isError ? 'red100' : 'grey50';
  // Browsers and Android read out a new note by themselves. An iPhone has to be told to.
  useEffect(() => {
    if (isIOS && isError && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text, isError]);
  return (
    <View collapsable={false} aria-live="polite">
      <ExpandingContainer expanded={text !== ''} duration={100}>
        <View style={styles.note}>
          <Icon icon={IconWarning} color={color} size={IconSizes.X16} />
          <Text type="text_S" colorKey={color} style={styles.noteText}>
            {words}
          </Text>
        </View>
      </ExpandingContainer>
    </View>
  );
}

const framePadding = 16;
/** The width of an icon and of the gap behind it. */
const iconRoom = IconSizes.X24 + 12;

const styles = StyleSheet.create({
  container: { width: '100%' },
  frame: {
    width: '100%',
    minHeight: 64,
    borderRadius: 12,
    borderWidth: 1,
    paddingVertical: 12,
    paddingHorizontal: framePadding,
  },
  label: {
    position: 'absolute',
    // Half the padding of the frame, so that a long label fits into a narrow field.
    right: framePadding / 2,
    pointerEvents: 'none',
    fontFamily: theme.text.text_M.fontFamily,
    letterSpacing: theme.text.text_M.letterSpacing,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: iconRoom },
  value: { flex: 1, alignSelf: 'stretch' },
  clear: { marginHorizontal: clearMargin },
  note: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, marginTop: 12, paddingBottom: 4 },
  noteText: { flex: 1, minWidth: 0 },
});
