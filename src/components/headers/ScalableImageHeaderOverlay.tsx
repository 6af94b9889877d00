import { memo, useState } from 'react';
import { StatusBar, type StatusBarStyle, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IconButton, IconButtonSizes, IconButtonTypes } from '@/components/buttons/IconButton';
import { IconChevronLeft, type IconSet } from '@/components/icons';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { effectElevationSmall, theme } from '@/theme/theme';
import { toLineHeight } from '@/theme/typefaces';
import { AnimatedHeaderBase } from './AnimatedHeaderBase';
import { REGULAR_HEADER_HEIGHT, SCALABLE_IMAGE_HEADER_HEIGHT } from './heights';
import { useGoBack } from './useGoBack';
import { useSpokenTitle } from './useSpokenTitle';

type ScalableImageHeaderOverlayProps = {
  /** The same value as that of the `ScalableImageHeader` below. */
  scrollValue: SharedValue<number>;
  /** Shown once the picture has scrolled away. Screen readers ignore it: they find the heading below the picture. */
  title?: string;
  /** How many points later than the bar's background the title appears while the page scrolls. */
  titleOffset?: number;
  /** By default, goes back one screen. */
  onBack?: () => void;
  /** By default, goes back one screen. */
  onRightPress?: () => void;
  /** For pictures that are always light or always dark. */
  overrideStatusBar?: Extract<StatusBarStyle, 'dark-content' | 'light-content'>;
} & ({ rightIcon?: undefined; rightName?: undefined } | { rightIcon?: IconSet; rightName: string });

/** How far the page has scrolled when the picture has disappeared behind the bar. */
const switchOffset = SCALABLE_IMAGE_HEADER_HEIGHT - REGULAR_HEADER_HEIGHT;

/**
 * The bar over a `ScalableImageHeader`. Put it before the content over which it floats, so that screen readers read it
 * first.
 */
export const ScalableImageHeaderOverlay = memo(function ScalableImageHeaderOverlay({
  scrollValue,
  title = '',
  titleOffset = 0,
  onBack,
  rightIcon,
  rightName,
  onRightPress,
  overrideStatusBar,
}: ScalableImageHeaderOverlayProps) {
  const t = useText();
  const goBack = useGoBack();
  const [isOpaque, setIsOpaque] = useState(false);
  useSpokenTitle(title);
  useAnimatedReaction(
    () => scrollValue.value >= switchOffset,
    (isBeyond, wasBeyond) => {
      if (isBeyond !== (wasBeyond ?? false)) scheduleOnRN(setIsOpaque, isBeyond);
    },
  );

  const isTitleShown = useDerivedValue(() => scrollValue.value > switchOffset + titleOffset);
  const titleFade = useAnimatedStyle(() => ({ opacity: withTiming(isTitleShown.value ? 1 : 0) }));

  const ground = !isOpaque && styles.ground;
  return (
    <AnimatedHeaderBase scrollValue={scrollValue} offset={switchOffset} style={styles.bar}>
      <StatusBar barStyle={overrideStatusBar ?? (isOpaque ? 'dark-content' : 'light-content')} />
      <Animated.View aria-hidden style={[styles.title, titleFade]}>
        <Text type="text_M_Em" center numberOfLines={2} style={styles.titleText}>
          {title}
        </Text>
      </Animated.View>
      <View style={ground}>
        <IconButton
          label={t('back')}
          icon={IconChevronLeft}
          type={IconButtonTypes.QUATERNARY}
          size={IconButtonSizes.X32}
          testID="button_headerGoBack"
          onPress={onBack ?? goBack}
        />
      </View>
      {rightIcon && (
        <View style={ground}>
          <IconButton
            label={rightName}
            icon={rightIcon}
            type={IconButtonTypes.QUATERNARY}
            size={IconButtonSizes.X32}
            testID="button_headerRight"
            onPress={onRightPress ?? goBack}
          />
        </View>
      )}
    </AnimatedHeaderBase>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: theme.headers.inner + 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: theme.headers.inner,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  /** Makes a button stand out from any picture, a pale map too. */
  ground: { ...effectElevationSmall, borderRadius: 16, backgroundColor: theme.colors.foreground },
  title: {
    position: 'absolute',
    top: theme.headers.inner,
    left: 64,
    right: 64,
    height: 32,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  /**
   * The low line height makes room for two lines: some meals and workouts have long names. The padding keeps the tails
   * of letters like "g" from being cut off.
   */
  titleText: { lineHeight: toLineHeight(18), paddingBottom: 2 },
});
