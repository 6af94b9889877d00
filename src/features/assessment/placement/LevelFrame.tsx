import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { MlAssessmentGyroInvalid, MlAssessmentGyroValid, Picture } from '@/components/images';
import { height, width } from '@/theme/screen';
import { theme } from '@/theme/theme';

const FRAME_WIDTH = width - 32;
/** On a low screen the advice below it stays in sight. */
const FRAME_HEIGHT = Math.min(FRAME_WIDTH / 0.8772378517, 0.48 * height);
const PICTURE_WIDTH = 274;
const LINE_HEIGHT = 8;
const middle = FRAME_HEIGHT / 2 - LINE_HEIGHT / 2;

/** A spirit level: its line meets the marks at both sides when the phone leans as it should. */
export function LevelFrame({ pitch, isValid }: { pitch: SharedValue<number>; isValid: boolean }) {
  const place = useAnimatedStyle(() => ({
    top: interpolate(
      pitch.value,
      [0, 1.15, 1.5],
      [0, middle, FRAME_HEIGHT - LINE_HEIGHT],
      Extrapolation.CLAMP,
    ),
  }));
  const color = { backgroundColor: theme.colors[isValid ? 'primary75' : 'grey25'] };
  return (
    <View style={styles.frame}>
      <Picture image={isValid ? MlAssessmentGyroValid : MlAssessmentGyroInvalid} style={styles.picture} />
      <View style={[styles.mark, styles.left, color]} />
      <View style={[styles.mark, styles.right, color]} />
      <Animated.View style={[styles.line, color, place]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: FRAME_WIDTH,
    height: FRAME_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.colors.foreground,
  },
  picture: { width: PICTURE_WIDTH },
  mark: {
    position: 'absolute',
    top: middle,
    width: (FRAME_WIDTH - PICTURE_WIDTH) / 2,
    height: LINE_HEIGHT,
  },
  left: { left: 0 },
  right: { right: 0 },
  line: {
    position: 'absolute',
    left: (FRAME_WIDTH - PICTURE_WIDTH) / 2,
    width: PICTURE_WIDTH,
    height: LINE_HEIGHT,
  },
});
