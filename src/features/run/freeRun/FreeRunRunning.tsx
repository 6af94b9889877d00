import { useCallback, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSelector } from 'react-redux';
import {
  Badge,
  BadgeColors,
  Button,
  ButtonTypes,
  IconTapAndHold,
  type PaginatedPageProps,
  TDLSeparator,
  useBottomBar,
} from '@/components';
import { springAnimationSnappy } from '@/constants/springs';
import { selectors } from '@/core/selectors';
import { usePrevValue } from '@/hooks/usePrevValue';
import { useText } from '@/locales';
import { useInFront } from '@/navigation/useInFront';
import { Toast, type ToastHandle } from '@/overlays/Toast';
import { screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { FreeRunControls } from './FreeRunControls';
import { FreeRunMap } from './FreeRunMap';
import { FreeRunMetricsSheet } from './FreeRunMetricsSheet';
import { useFreeRunDimensions } from './useFreeRunDimensions';

export interface FreeRunPageProps extends PaginatedPageProps {
  /** Takes the key of the other page. */
  moveTo: (page: string) => void;
}

/** The map, and under it the figures and buttons. In a pause there is more of the map. */
export function FreeRunRunning({ moveTo, focused = false }: FreeRunPageProps) {
  const t = useText('freeRun');
  const isSeen = useInFront() && focused;
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isPaused = useSelector(selectors.freeRun.isPaused);
  const isLocked = useSelector(selectors.freeRun.isLocked);
  const { mainPadding, sheetSize, shrunkSheetSize } = useFreeRunDimensions();
  const { pause, isShrunk } = usePause(isPaused);
  const { toast, showHint, hideHint } = useLockHint();

  const sheet = useAnimatedStyle(() => ({
    height: interpolate(pause.value, [0, 1], [sheetSize, shrunkSheetSize]),
  }));

  return (
    <View style={styles.page}>
      <FreeRunMap isFollowing={!isPaused} isSeen={isSeen} isExpanded={isPaused || isShrunk} />
      {focused && <AlertsFrom height={isPaused ? shrunkSheetSize : sheetSize} />}
      <View style={styles.overMap}>
        <Status isPaused={isPaused} isLocked={isLocked} />
        <Toast ref={toast} isAbsolute offset={isPaused ? shrunkSheetSize : sheetSize} />
        <Animated.View style={[styles.sheet, sheet]}>
          <TDLSeparator />
          <FreeRunMetricsSheet focused={isSeen} pause={pause} isLarge={!isPaused || !isShrunk} />
          {!useTreadmill && (
            <>
              <TDLSeparator />
              <Button
                type={ButtonTypes.TERTIARY}
                label={t('viewSplits')}
                disabled={isLocked}
                onPress={() => moveTo('splits')}
                testID="button_viewSplits"
                style={{ marginHorizontal: 16, marginVertical: mainPadding }}
              />
            </>
          )}
          <TDLSeparator />
          <FreeRunControls onShortPressLock={showHint} onLongPressLock={hideHint} />
        </Animated.View>
      </View>
    </View>
  );
}

/** Keeps alerts on the map, above the sheet. Otherwise they would cover the figures and buttons that a runner needs. */
const AlertsFrom = ({ height }: { height: number }) => (
  <View onLayout={useBottomBar()} style={[styles.underAlerts, { height }]} />
);

/**
 * `pause` moves from 0 to 1 when a pause begins, and back when it ends. `isShrunk` follows when such a movement is
 * over.
 */
function usePause(isPaused: boolean) {
  const pause = useSharedValue(isPaused ? 1 : 0);
  const [isShrunk, setIsShrunk] = useState(isPaused);
  useEffect(() => {
    pause.value = withSpring(isPaused ? 1 : 0, springAnimationSnappy, (hasArrived) => {
      if (hasArrived) scheduleOnRN(setIsShrunk, isPaused);
    });
  }, [isPaused, pause]);
  return { pause, isShrunk };
}

/** The badge that says "Paused" or "Screen locked". It slides up from behind the sheet. */
function Status({ isPaused, isLocked }: { isPaused: boolean; isLocked: boolean }) {
  const t = useText('freeRun');
  const { sheetSize, shrunkSheetSize } = useFreeRunDimensions();
  const label = usePrevValue(
    () => (isLocked ? t('screenLocked') : isPaused && t('paused')) || '',
    [isLocked, isPaused, t],
  );
  const isShown = isLocked || isPaused;
  const bottom = (isPaused ? shrunkSheetSize : sheetSize) + 12;
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(isShown ? -bottom : 0, springAnimationSnappy) }],
  }));
  return (
    <Animated.View role="status" aria-hidden={!isShown} style={[styles.status, position]}>
      <Badge uppercase color={BadgeColors.BLACK} label={label ?? ''} />
    </Animated.View>
  );
}

const hintTime = 5000;

/** Tells people who only press the lock that it has to be held. */
function useLockHint() {
  const t = useText('freeRun');
  const toast = useRef<ToastHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const hideHint = useCallback(() => {
    clearTimeout(timer.current);
    toast.current?.close();
  }, []);
  const showHint = useCallback(
    (isLocked: boolean) => {
      clearTimeout(timer.current);
      const title = t(isLocked ? 'holdToUnlock' : 'holdToLock');
      toast.current?.open('notificationWarning', { title, icon: IconTapAndHold });
      timer.current = setTimeout(hideHint, hintTime);
    },
    [t, hideHint],
  );
  return { toast, showHint, hideHint };
}

const styles = StyleSheet.create({
  page: { height: screenHeight, overflow: 'hidden' },
  overMap: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'box-none',
    // A browser without a graphics card moves a map down when a part of it lies behind something opaque.
    ...(Platform.OS === 'web' && { opacity: 0.999 }),
  },
  underAlerts: { position: 'absolute', bottom: 0 },
  status: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    overflow: 'hidden',
    backgroundColor: theme.colors.grey5,
  },
});
