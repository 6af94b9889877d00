import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDispatch } from 'react-redux';
import { Text } from '@/components';
import { screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { setTransitionHost } from './FullScreenTransition';
import { ModalLayer } from './ModalLayer';
import { TransitionWave } from './TransitionWave';

/** So far below the screen that the wave on the panel's upper edge can't be seen either. */
const hiddenAt = screenHeight + 400;

/** Draws the panel of `FullScreenTransition`. */
export function FullScreenTransitionView() {
  const { text, position } = useTransition();
  if (text === undefined) return null;
  return (
    <Animated.View style={[styles.panel, position]}>
      <ModalLayer label={text}>
        <TransitionWave />
        <View style={styles.center}>{text && <Text type="text_M_Em">{text}</Text>}</View>
      </ModalLayer>
    </Animated.View>
  );
}

/** `text` is undefined while there is no panel. */
function useTransition() {
  const dispatch = useDispatch();
  const [text, setText] = useState<string>();
  const top = useSharedValue(hiddenAt);
  const [host] = useState(() => {
    let phase: 'down' | 'rising' | 'up' = 'down';
    let isCloseRequested = false;
    let action: UnknownAction | undefined;
    let pause: ReturnType<typeof setTimeout> | undefined;

    const handleUp = () => {
      phase = 'up';
      if (isCloseRequested) close(true);
      if (action) dispatch(action);
    };
    const handleDown = () => {
      phase = 'down';
      setText(undefined);
    };
    const slideOut = () => {
      top.value = withTiming(hiddenAt, { duration: 400 }, (hasFinished) => {
        if (hasFinished) scheduleOnRN(handleDown);
      });
    };

    const open = (newText: string, newAction?: UnknownAction) => {
      clearTimeout(pause);
      pause = undefined;
      phase = 'rising';
      isCloseRequested = false;
      action = newAction;
      setText(newText);
      top.value = withTiming(0, { duration: 500 }, (hasFinished) => {
        if (hasFinished) scheduleOnRN(handleUp);
      });
    };
    const close = (isDelayed: boolean) => {
      if (phase === 'rising') isCloseRequested = true;
      else if (phase === 'up') pause ??= setTimeout(slideOut, isDelayed ? 1000 : 500);
    };
    return { open, close };
  });

  useEffect(() => {
    setTransitionHost(host);
    return () => setTransitionHost(undefined);
  }, [host]);

  const position = useAnimatedStyle(() => ({ transform: [{ translateY: top.value }] }));
  return { text, position };
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, elevation: 50, backgroundColor: theme.colors.background },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
