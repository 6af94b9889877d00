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

const frameWidth = width - 32;
/** On a low screen the advice below it stays in sight. */
const frameHeight = Math.min(frameWidth / 0.8772378517, 0.48 * height);
const pictureWidth = 274;
const markHeight = 8;
const middle = frameHeight / 2 - markHeight / 2;

/** A spirit level: its line meets the marks at both sides when the phone leans as it should. */
export function LevelFrame({ pitch, isValid }: { pitch: SharedValue<number>; isValid: boolean }) {
  const place = useAnimatedStyle(() => ({
    top: interpolate(pitch.value, [0, 1.15, 1.5], [0, middle, frameHeight - markHeight], Extrapolation.CLAMP),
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
    width: frameWidth,
    height: frameHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.colors.foreground,
  },
  picture: { width: pictureWidth },
  mark: {
    position: 'absolute',
    top: middle,
    width: (frameWidth - pictureWidth) / 2,
    height: markHeight,
  },
  left: { left: 0 },
  right: { right: 0 },
  line: {
    position: 'absolute',
    left: (frameWidth - pictureWidth) / 2,
    width: pictureWidth,
    height: markHeight,
  },
});
