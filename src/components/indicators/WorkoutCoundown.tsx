import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { outOfReach } from '@/components/scroll/outOfReach';
import { AnimatedText } from '@/components/text/AnimatedText';
import { COUNT_IN } from '@/constants/run';
import { useAppFocus } from '@/hooks/useAppFocus';
import { useText } from '@/locales';
import { vibrate } from '@/platform/haptics';
import { theme } from '@/theme/theme';

/**
 * Milliseconds. The four beats together are 300 shorter than the count-in, because the screen needs a moment to appear.
 */
const beatMs = (COUNT_IN - 300) / 4;

/**
 * Counts down over the whole screen before a workout: "3", "2", "1", "Go!". It runs once, from the moment at which it
 * is drawn. Until it is over, nobody can start or pause the workout below it, not even with a keyboard.
 */
export function WorkoutCoundown({ children }: { children?: ReactNode }) {
  const t = useText('freeRun');
  const [isShowing, setIsShowing] = useState(true);
  const texts = ['3', '2', '1', t('go')];
  const last = texts.length - 1;

  /** How many beats have passed. All four read the same clock, so one that comes late doesn't delay the next. */
  const beats = useSharedValue(0);
  useEffect(() => {
    const clock = { duration: 4 * beatMs, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    beats.value = withTiming(4, clock, (hasFinished) => {
      if (hasFinished) scheduleOnRN(setIsShowing, false);
    });
  }, [beats]);

  const feel = (beat: number) => {
    vibrate('impactHeavy');
    if (beat === last) vibrate('notificationSuccess');
  };
  useAnimatedReaction(
    // At the first frame, the value can be slightly below 0.
    () => Math.max(Math.floor(beats.value), 0),
    (beat, previous) => {
      if (beat !== previous && beat <= last) scheduleOnRN(feel, beat);
    },
  );

  // While the phone was locked, the workout has begun.
  useAppFocus(() => setIsShowing(false));

  return (
    <>
      <View collapsable={false} {...(isShowing && outOfReach)} style={styles.workout}>
        {children}
      </View>
      {isShowing && (
        <View aria-hidden style={styles.layer}>
          {texts.map((text, beat) => (
            <Beat key={text} text={text} beat={beat} beats={beats} stays={beat === last} />
          ))}
        </View>
      )}
    </>
  );
}

interface BeatProps {
  text: string;
  beat: number;
  beats: SharedValue<number>;
  /** Stays until the countdown disappears. Other words fade out before the next one comes. */
  stays: boolean;
}

function Beat({ text, beat, beats, stays }: BeatProps) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const movement = useAnimatedStyle(() => {
    const share = Math.min(Math.max(beats.value - beat, 0), 1);
    const arrival = 1 - (1 - Math.min(share / 0.35, 1)) ** 3;
    const presence = stays ? arrival : arrival * Math.min((1 - share) / 0.2, 1);
    return { opacity: presence, transform: [{ scale: isStill ? 1 : presence }] };
  });
  const fontSize = Math.min(160, (width - 32) / (letterWidth * text.length));
  return (
    <View style={styles.place}>
      <AnimatedText
        type="display"
        colorKey="grey0"
        center
        numberOfLines={1}
        style={[styles.text, { fontSize }, movement]}
      >
        {text}
      </AnimatedText>
    </View>
  );
}

/** The average width of a letter, as a share of the font size. */
const letterWidth = 0.67;

const styles = StyleSheet.create({
  workout: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999, backgroundColor: theme.colors.primary75 },
  place: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  text: { lineHeight: 172 },
});
