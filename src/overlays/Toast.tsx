import { isValidElement, type ReactElement, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  Button,
  ButtonSizes,
  ButtonTypes,
  Icon,
  IconClose,
  type IconSet,
  IconSizes,
  PressableVibration,
  Row,
  Spacer,
  TDLSeparator,
  Text,
  useBottomBarHeight,
} from '@/components';
import { springAnimationSnappy } from '@/constants/springs';
import { useKeyboard } from '@/hooks/useKeyboard';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import { type HapticKind, vibrate } from '@/platform/haptics';
import { isIOS, height as screenHeight } from '@/theme/screen';
import { type ColorKey, effectElevationSubtle, theme } from '@/theme/theme';
import { useIsAnyLayerOpen } from './ModalLayer';

/** The colour of a toast's icon and edge. */
export const ToastType = { BLACK: 'black' } as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export interface ToastContent {
  type?: ToastType;
  title?: string;
  /** A text, or a text element of the caller's own. */
  body?: string | ReactElement;
  icon?: IconSet;
  iconSize?: IconSizes;
  secondaryButtonLabel?: string;
  onSecondaryPress?: () => void;
}

interface ToastProps extends ToastContent {
  ref?: Ref<ToastHandle>;
  /** The toast lies over the screen, above the keyboard and the buttons at the bottom. */
  isFloating?: boolean;
  /** The toast lies over the lower part of its parent. */
  isAbsolute?: boolean;
  /** How many points the toast stays above the bottom. */
  offset?: number;
  /** The toast has a close button, and can be flung down. */
  isDismissable?: boolean;
  isAlignCenter?: boolean;
  /** Called when the close button is pressed, but not when the toast is flung down. */
  onDismiss?: () => void;
  /** Called when the toast has slid out. */
  onHidden?: () => void;
  /** Called with the height that a floating toast takes above the lower edge, and with 0 when it goes. */
  onReach?: (reach: number) => void;
}

export interface ToastHandle {
  /** Without `content`, the toast shows what its props say. If it is already open, it only changes its content. */
  open: (haptic?: HapticKind, content?: ToastContent) => void;
  close: () => void;
}

/**
 * A short message. If it is floating or absolute, it lies over other things, and appears when `open` is called.
 * Otherwise it is a part of the layout, and always there.
 */
export function Toast({
  ref,
  isFloating = false,
  isAbsolute = false,
  offset = 0,
  isDismissable = false,
  isAlignCenter = true,
  onDismiss,
  onHidden,
  onReach,
  ...ownContent
}: ToastProps) {
  const t = useText();
  const isOverlaid = isFloating || isAbsolute;
  const [content, setContent] = useState<ToastContent>(ownContent);
  const { isShown, setIsShown, isAway, onLayout, position } = usePosition(
    isOverlaid,
    isFloating,
    offset,
    onHidden,
    onReach,
  );

  useImperativeHandle(ref, () => ({
    open: (haptic = 'impactLight', newContent = ownContent) => {
      setContent(newContent);
      vibrate(haptic);
      announce(newContent);
      setIsShown(true);
    },
    close: () => setIsShown(false),
  }));

  const dismiss = () => {
    setIsShown(false);
    onDismiss?.();
  };
  const fling = Gesture.Fling()
    .direction(Directions.DOWN)
    .enabled(isDismissable)
    .runOnJS(true)
    .onStart(() => setIsShown(false));

  const accent = accents[content.type ?? ToastType.BLACK];
  return (
    <GestureDetector gesture={fling}>
      <Animated.View
        onLayout={onLayout}
        aria-hidden={!isShown}
        style={[
          isAbsolute && styles.absolute,
          isFloating && styles.floating,
          isAway && styles.away,
          position,
        ]}
      >
        <View style={isFloating && styles.shadow}>
          <View style={[styles.body, isFloating && styles.floatingBody]}>
            {!isOverlaid && <TDLSeparator style={styles.edge} />}
            <View style={[styles.accent, { backgroundColor: theme.colors[accent] }]} />
            <View style={[styles.row, isAlignCenter && styles.centered]}>
              <View
                collapsable={false}
                role={isOverlaid ? 'alert' : undefined}
                aria-live={isOverlaid ? 'assertive' : 'off'}
                style={[styles.message, isAlignCenter && styles.centered]}
              >
                {content.icon && (
                  <Icon icon={content.icon} color={accent} size={content.iconSize ?? IconSizes.X24} />
                )}
                <ToastTexts {...content} />
              </View>
              {isDismissable && (
                <PressableVibration
                  aria-label={t('close')}
                  testID="button_closeToast"
                  hitSlop={theme.hitSlop}
                  onPress={dismiss}
                >
                  <Icon icon={IconClose} color="grey100" />
                </PressableVibration>
              )}
            </View>
          </View>
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

/** Browsers and Android read out an alert by themselves. An iPhone has to be told to. */
function announce({ title = '', body }: ToastContent) {
  if (!isIOS) return;
  AccessibilityInfo.announceForAccessibility(typeof body === 'string' ? `${title} ${body}` : title);
}

function ToastTexts({ title, body, secondaryButtonLabel, onSecondaryPress }: ToastContent) {
  return (
    <View style={styles.texts}>
      {title && <Text type="text_M_Em">{title}</Text>}
      {title && body && <Spacer h={4} />}
      {isValidElement(body) ? body : body && <Text type="label_M">{body}</Text>}
      {secondaryButtonLabel && (
        <Row mt={16} mb={4}>
          <Button
            label={secondaryButtonLabel}
            type={ButtonTypes.SECONDARY}
            size={ButtonSizes.SMALL}
            onPress={onSecondaryPress}
            testID="button_onPress"
          />
        </Row>
      )}
    </View>
  );
}

/** Slides the toast in and out by its own height, which is known once it has been laid out. */
function usePosition(
  isOverlaid: boolean,
  isFloating: boolean,
  offset: number,
  onHidden?: () => void,
  onReach?: (reach: number) => void,
) {
  const [isShown, setIsShown] = useState(!isOverlaid);
  /** True once the toast has slid out. Then the keyboard can't reach it either. */
  const [isAway, setIsAway] = useState(isOverlaid);
  const [height, setHeight] = useState<number>();
  const [, keyboardHeight] = useKeyboard();
  const bottom = useSharedValue(isOverlaid ? undefined : offset);
  if (isShown && isAway) setIsAway(false);

  const aboveBar = useBottomBarHeight() + gap;
  // A layer covers the screen's buttons.
  const restsAt = useIsAnyLayerOpen() ? theme.footer : Math.max(theme.footer, aboveBar);
  const highest = screenHeight - theme.headers.inner - (height ?? 0);
  const shownAt = isFloating ? Math.min(restsAt + keyboardHeight, highest) : offset;
  const hiddenAt = offset - ((height ?? 0) + 15);

  const settle = useLatestCallback(() => {
    // The toast may have been opened again in the meantime.
    if (isShown) return;
    setIsAway(true);
    onHidden?.();
  });

  useEffect(() => {
    if (height === undefined) return;
    if (bottom.value === undefined) bottom.value = hiddenAt;
    bottom.value = withSpring(isShown ? shownAt : hiddenAt, springAnimationSnappy, (hasFinished) => {
      if (hasFinished && !isShown) scheduleOnRN(settle);
    });
  }, [isShown, shownAt, hiddenAt, height, bottom, settle]);

  const reach = isShown && height !== undefined ? restsAt + height + gap : 0;
  const reportReach = useLatestCallback((newReach: number) => onReach?.(newReach));
  useEffect(() => {
    reportReach(reach);
    return () => reportReach(0);
  }, [reach, reportReach]);

  const position = useAnimatedStyle(() => ({
    opacity: bottom.value === undefined ? 0 : 1,
    transform: [{ translateY: -(bottom.value ?? 0) }],
  }));
  return {
    isShown,
    setIsShown,
    isAway,
    position,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
      if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
    },
  };
}

/** The gap between a floating toast and what lies above and below it. */
const gap = 8;

const accents: Record<ToastType, ColorKey> = { [ToastType.BLACK]: 'grey100' };

const styles = StyleSheet.create({
  absolute: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  // On Android, `elevation` puts the toast above everything else. It casts no shadow, because this view has no
  // background.
  floating: { position: 'absolute', bottom: 0, left: 16, right: 16, zIndex: 999, elevation: 999 },
  shadow: { borderRadius: 12, backgroundColor: theme.colors.grey5, ...effectElevationSubtle },
  away: { display: 'none' },
  body: { backgroundColor: theme.colors.grey5 },
  floatingBody: { borderRadius: 12, borderWidth: 1, borderColor: theme.colors.grey10, overflow: 'hidden' },
  edge: { position: 'absolute', top: 0, left: 0, right: 0 },
  accent: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 2 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingLeft: 18,
    paddingRight: 16,
    paddingTop: 11,
    paddingBottom: 12,
  },
  message: { flex: 1, flexDirection: 'row', gap: 16 },
  centered: { alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start' },
});
