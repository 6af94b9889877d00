import { memo, type ReactNode, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { PressableVibration } from '@/components/buttons/pressables';
import { Icon, IconChevronLeft, type IconSet, IconSizes } from '@/components/icons';
import { FetchLoader } from '@/components/indicators/FetchLoader';
import { Row } from '@/components/layout/Row';
import { Spacer } from '@/components/layout/Spacer';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { toLineHeight } from '@/theme/typefaces';
import { AnimatedHeaderBase, type AnimatedHeaderBaseProps } from './AnimatedHeaderBase';
import { REGULAR_HEADER_HEIGHT } from './heights';
import { useGoBack } from './useGoBack';
import { useSpokenTitle } from './useSpokenTitle';

/** The control on the right has a text, or a name for people who don't see its icon. */
type RightControl =
  | { rightLabel?: string; rightIcon?: undefined; rightName?: undefined }
  | { rightLabel: string; rightIcon?: IconSet; rightName?: undefined }
  | { rightLabel?: undefined; rightIcon?: IconSet; rightName: string };

type RegularHeaderProps = Pick<AnimatedHeaderBaseProps, 'scrollValue'> &
  RightControl & {
    title?: string;
    withBackIcon?: boolean;
    backIcon?: IconSet;
    /** By default, goes back one screen. */
    onGoBack?: () => void;
    /** By default, goes back one screen. */
    onPressRight?: () => void;
    disabled?: boolean;
    isLoading?: boolean;
    /** Floats over the content of the screen. */
    isOverlay?: boolean;
    /** Further content of the row. */
    children?: ReactNode;
  };

/** The navigation bar of inner screens. */
export const RegularHeader = memo(function RegularHeader({
  title = '',
  withBackIcon = true,
  backIcon = IconChevronLeft,
  onGoBack,
  rightIcon,
  rightLabel,
  rightName,
  onPressRight,
  disabled = false,
  isLoading = false,
  scrollValue,
  isOverlay = false,
  children,
}: RegularHeaderProps) {
  const t = useText();
  const goBack = useGoBack();
  const [rightWidth, setRightWidth] = useState(0);
  useSpokenTitle(title);

  const hasRightControl = Boolean(rightIcon || rightLabel);
  const left = 8 + (withBackIcon ? IconSizes.X24 : 0);
  const right = 8 + (hasRightControl ? rightWidth : 0);
  const color = isOverlay ? 'grey100' : 'primary75';
  const iconColor = disabled ? 'grey50' : color;
  return (
    <AnimatedHeaderBase scrollValue={scrollValue} style={[styles.header, isOverlay && styles.overlay]}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.row}>
        {title !== '' && (
          <View style={[styles.titleRow, { paddingLeft: left, paddingRight: right }]}>
            <View style={[styles.spare, { flexBasis: Math.max(right - left, 0) }]} />
            <Text type="text_M_Em" numberOfLines={2} role="heading" aria-level={1} style={styles.title}>
              {title}
            </Text>
            <View style={[styles.spare, { flexBasis: Math.max(left - right, 0) }]} />
          </View>
        )}
        {withBackIcon && (
          <PressableVibration
            aria-label={t('back')}
            testID="button_headerGoBack"
            hitSlop={theme.hitSlop}
            disabled={disabled}
            onPress={onGoBack ?? goBack}
            style={[styles.control, styles.left]}
          >
            <Animated.View style={entrance.icon}>
              <Icon icon={backIcon} color={iconColor} edge="left" />
            </Animated.View>
          </PressableVibration>
        )}
        {hasRightControl && (
          <PressableVibration
            aria-label={rightLabel ?? rightName ?? ''}
            testID="button_headerRight"
            hitSlop={theme.hitSlop}
            disabled={disabled}
            onPress={onPressRight ?? goBack}
            style={[styles.control, styles.right]}
          >
            <Row alignCenter onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}>
              {rightLabel && <Text colorKey={disabled ? 'grey25' : color}>{rightLabel}</Text>}
              {rightLabel && rightIcon && <Spacer w={4} />}
              {rightIcon && <Icon icon={rightIcon} color={iconColor} edge="right" />}
            </Row>
          </PressableVibration>
        )}
        {children}
        {isLoading && <FetchLoader style={styles.loader} />}
      </View>
    </AnimatedHeaderBase>
  );
});

const entrance = css.create({
  icon: {
    animationName: { from: { opacity: 0 }, '40%': { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 300,
    animationDelay: 80,
    animationTimingFunction: 'linear',
    animationFillMode: 'both',
  },
});

const styles = StyleSheet.create({
  header: {
    height: REGULAR_HEADER_HEIGHT,
    paddingTop: theme.headers.inner + 4,
    paddingHorizontal: 16,
    paddingBottom: 8,
    justifyContent: 'center',
  },
  overlay: { position: 'absolute', top: 0, left: 0, width: '100%' },
  row: { minHeight: 24, justifyContent: 'center' },
  titleRow: { flexDirection: 'row' },
  /**
   * Makes up for the wider control, which keeps a short title in the middle. A long title takes all the room between
   * the controls.
   */
  spare: { flexGrow: 1, flexShrink: 1 },
  /** The low line height makes room for two lines: some exercises have long names. */
  title: { flexShrink: 0, maxWidth: '100%', textAlign: 'center', lineHeight: toLineHeight(20) },
  control: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 0 },
  right: { right: 0 },
  loader: { position: 'absolute', bottom: -18, left: 0, right: 0 },
});
