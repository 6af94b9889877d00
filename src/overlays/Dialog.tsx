import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { screenHeight, width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { type CallbackOrActions, fire } from './callbackOrActions';
import { DialogCard } from './DialogCard';
import type { DialogOptions } from './GlobalDialog';
import { ModalLayer } from './ModalLayer';
import { translateText } from './translateText';

export interface DialogHandle {
  /** If the dialog is just leaving, it opens again when it has gone. */
  open: () => void;
  /** Closes the dialog without `onCancel`. With `forceBackground`, the dimmed background goes in any case. */
  close: (forceBackground?: boolean) => void;
  isLeaving: () => boolean;
}

interface DialogProps extends Omit<DialogOptions, 'waitsForOthers'> {
  ref?: Ref<DialogHandle>;
}

/** The side to which the card flies off: -1 is left, 1 is right. */
const Sides = { PRIMARY: -1, CANCEL: 1 } as const;
type Sides = (typeof Sides)[keyof typeof Sides];

/** `background`: the dialog has gone, and only the dimmed background waits for the next one. */
type Phase = 'hidden' | 'open' | 'leaving' | 'background';

const leavingMs = 500;

/**
 * A question or notice in the middle of the screen. Workflows open one with `GlobalDialog`. A screen can also draw one
 * of its own.
 */
export function Dialog({ ref, ...options }: DialogProps) {
  const {
    content = {},
    closeOnPrimaryPress = false,
    closeWithBackground = true,
    showSecondaryButton = true,
  } = options;
  const movement = useMovement();
  const [phase, setDrawnPhase] = useState<Phase>('hidden');
  const current = useRef({ phase, isAnswered: false, isForced: false, reopens: false, options }).current;
  useEffect(() => {
    current.options = options;
  });

  const setPhase = (newPhase: Phase) => {
    current.phase = newPhase;
    setDrawnPhase(newPhase);
  };

  const open = () => {
    if (current.phase === 'leaving') {
      current.reopens = true;
      return;
    }
    current.isAnswered = false;
    setPhase('open');
    movement.enter();
  };

  const leave = (side: Sides, isForced = false) => {
    const clearsBackground = isForced || closeWithBackground;
    if (current.phase === 'open') {
      current.isForced = isForced;
      setPhase('leaving');
      movement.leave(side, handleGone);
    }
    if (current.phase !== 'hidden' && clearsBackground) {
      current.isForced ||= isForced;
      movement.clearBackground(() => {
        if (current.phase === 'background') setPhase('hidden');
      });
    }
  };

  const handleGone = () => {
    const { closeWithBackground: clearsBackground = true, onHidden } = current.options;
    setPhase(clearsBackground || current.isForced ? 'hidden' : 'background');
    fire(onHidden);
    if (current.reopens) open();
    current.reopens = false;
  };

  /**
   * Only the first answer to a dialog counts, and the dialog begins to leave before anything else happens. A dialog may
   * also stay until the work that its primary button has started is done. Its secondary button can then still close it,
   * because that work may never end: for example, if nobody answers a question of the browser.
   */
  const answer = (reaction: CallbackOrActions, side?: Sides) => {
    if (current.phase !== 'open') return;
    if (side) leave(side);
    if (current.isAnswered) return;
    current.isAnswered = true;
    fire(reaction);
  };

  useImperativeHandle(ref, () => ({
    open,
    close: (forceBackground) => leave(Sides.PRIMARY, forceBackground),
    isLeaving: () => current.phase === 'leaving',
  }));

  if (phase === 'hidden') return null;
  const title = content.titleKey
    ? translateText(content.titleKey, content.titleArguments)
    : translateText(content.bodyKey ?? '', content.bodyArguments);
  return (
    <View style={styles.layer}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.background, movement.backgroundStyle]} />
      {phase !== 'background' && (
        <ModalLayer key={title} label={title}>
          <DialogCard
            content={content}
            style={movement.cardStyle}
            height={movement.height}
            onPrimaryPress={() => answer(options.onPress, closeOnPrimaryPress ? Sides.PRIMARY : undefined)}
            onSecondaryPress={showSecondaryButton ? () => answer(options.onCancel, Sides.CANCEL) : undefined}
          />
        </ModalLayer>
      )}
    </View>
  );
}

function useMovement() {
  /** How many points the card is below its place. */
  const height = useSharedValue(screenHeight);
  /** 0 while the card is in its place, and one of the `Sides` when it has flown off. */
  const flight = useSharedValue(0);
  const tint = useSharedValue(0);

  const cardStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: height.value },
      { translateX: flight.value * 1.5 * width },
      { rotate: `${flight.value * 60}deg` },
    ],
  }));
  const backgroundStyle = useAnimatedStyle(() => ({ opacity: tint.value }));

  return {
    height,
    cardStyle,
    backgroundStyle,

    enter() {
      height.value = withSpring(0, { mass: 1, stiffness: 80, damping: 12 });
      tint.value = withTiming(1);
    },

    leave(side: Sides, onGone: () => void) {
      flight.value = withSpring(side, { mass: 1, stiffness: 150, damping: 10 });
      const away = { duration: leavingMs, easing: Easing.ease };
      height.value = withTiming(-0.1 * screenHeight, away, (hasFinished) => {
        if (!hasFinished) return;
        height.value = screenHeight;
        flight.value = 0;
        scheduleOnRN(onGone);
      });
    },

    clearBackground(onClear: () => void) {
      tint.value = withTiming(0, { duration: leavingMs }, (hasFinished) => {
        if (hasFinished) scheduleOnRN(onClear);
      });
    },
  };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999 },
  background: { backgroundColor: theme.colors.overlay },
});
