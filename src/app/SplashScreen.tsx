import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { useDispatch, useSelector } from 'react-redux';
import { AppIcon } from '@/components/images/AppIcon';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { splash } from '@/platform/splash';
import { isIOS, screenHeight, width } from '@/theme/screen';
import { theme } from '@/theme/theme';

/** Time for the first screen to be drawn under the cover. */
const launchDelay = 200;
const revealDuration = 500;
/**
 * How far the icon falls, until it is below the screen, and the radius of the hole when it is wider than the screen.
 */
const reach = screenHeight / 1.5;
const iconSize = 90;
/**
 * This spring ends when its movement can no longer be seen. The library's own ones would make each start half a second
 * longer.
 */
const lift = { mass: 1, stiffness: 400, damping: 20, energyThreshold: 0.005 } as const;

/** Covers the start of the app, declares it launched, and then lets it be seen. */
export const SplashScreen = memo(function SplashScreen() {
  const dispatch = useDispatch();
  const isLaunched = useSelector(selectors.app.getLaunched);
  const [isVisible, setVisible] = useState(!isLaunched);
  const [isOpening, setOpening] = useState(false);
  const progress = useSharedValue(0);

  useEffect(() => {
    const timer = setTimeout(() => {
      dispatch(actions.app.setLaunched(true));
      splash.hide();
    }, launchDelay);
    return () => clearTimeout(timer);
  }, [dispatch]);

  useEffect(() => {
    if (!isLaunched) return;
    const hideSplashScreen = () => {
      setVisible(false);
      dispatch(actions.app.setShowingSplashScreen(false));
    };
    progress.value = withSequence(
      withSpring(-0.1, lift, () => scheduleOnRN(setOpening, true)),
      withTiming(1, { duration: revealDuration }, () => scheduleOnRN(hideSplashScreen)),
    );
  }, [isLaunched, dispatch, progress]);

  const iconStyle = useAnimatedStyle(() => ({ transform: [{ translateY: progress.value * reach }] }));

  if (!isVisible) return null;
  const Cover = isIOS ? CoverWithHole : FadingCover;
  return (
    // As soon as the app can be seen through the cover, it can be pressed as well.
    <View style={[styles.layer, isOpening && styles.passable]}>
      <Cover progress={progress} />
      <Animated.View style={[styles.icon, iconStyle]}>
        <AppIcon size={iconSize} />
      </Animated.View>
    </View>
  );
});

interface CoverProps {
  progress: SharedValue<number>;
}

function FadingCover({ progress }: CoverProps) {
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 1], [1, 0], Extrapolation.CLAMP),
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, styles.white, style]} />;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The app shows through a circle that grows from the centre. */
function CoverWithHole({ progress }: CoverProps) {
  const hole = useAnimatedProps(() => {
    const radius = interpolate(progress.value, [0, 1], [0, reach], Extrapolation.CLAMP);
    const half = `a${radius} ${radius} 0 0 1`;
    const circle = `M${width / 2 - radius} ${screenHeight / 2}${half} ${2 * radius} 0${half} ${-2 * radius} 0Z`;
    return { d: `M0 0H${width}V${screenHeight}H0Z${circle}` };
  });
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width={width} height={screenHeight}>
        <AnimatedPath animatedProps={hole} fill={theme.colors.foreground} fillRule="evenodd" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    width,
    height: screenHeight,
    zIndex: 99999,
    justifyContent: 'center',
    // Otherwise a browser could scroll the whole app to where the icon falls.
    overflow: 'hidden',
  },
  passable: { pointerEvents: 'none' },
  white: { backgroundColor: theme.colors.foreground },
  icon: { position: 'absolute', alignSelf: 'center' },
});
