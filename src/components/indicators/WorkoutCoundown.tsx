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

/** The four beats fit into the count-in, and leave the screen some time to appear. */
const BEAT = (COUNT_IN - 300) / 4;

/**
 * Counts a workout in, over its whole screen: "3", "2", "1", "Go!". It runs once, as soon as it is there. Until then
 * nobody can start or pause what it covers, with a keyboard either.
 */
export function WorkoutCoundown({ children }: { children?: ReactNode }) {
  const t = useText('freeRun');
  const [isShowing, setIsShowing] = useState(true);
  const texts = ['3', '2', '1', t('go')];
  const last = texts.length - 1;

  /** How many beats have passed: one clock for all of them, so that no late one delays the others. */
  const beats = useSharedValue(0);
  useEffect(() => {
    const clock = { duration: 4 * BEAT, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    beats.value = withTiming(4, clock, (hasFinished) => {
      if (hasFinished) scheduleOnRN(setIsShowing, false);
    });
  }, [beats]);

  const feel = (beat: number) => {
    vibrate('impactHeavy');
    if (beat === last) vibrate('notificationSuccess');
  };
  useAnimatedReaction(
    // The first frame can lie a moment before the start.
    () => Math.max(Math.floor(beats.value), 0),
    (beat, previous) => {
      if (beat !== previous && beat <= last) scheduleOnRN(feel, beat);
    },
  );

  // The workout has begun without whoever locked the phone meanwhile.
  useAppFocus(() => setIsShowing(false));

  return (
    <>
      <View {...(isShowing && outOfReach)} style={styles.workout}>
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
  /** Until the layer goes, instead of making room for the next one. */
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
  const fontSize = Math.min(160, (width - 32) / (LETTER_WIDTH * text.length));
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

/** On the average of a word, as a share of the font size. */
const LETTER_WIDTH = 0.67;

const styles = StyleSheet.create({
  workout: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999, backgroundColor: theme.colors.primary75 },
  place: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  text: { lineHeight: 172 },
});
