import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/indicators/Spinner';
import type { OwnVideo } from '@/constants/videos';
import { useForeground } from '@/hooks/useForeground';
import { useTenMinutes } from '@/hooks/useTenMinutes';
import { isValidUrl } from '@/utils/urls';
import { withPicture } from './withPicture';

export interface ExerciseVideoHandle {
  pause: () => void;
  start: () => void;
  resetPosition: () => void;
}

interface ExerciseVideoProps {
  ref?: Ref<ExerciseVideoHandle>;
  video?: string | OwnVideo | null;
  /** Height in points. */
  size?: number;
  /** A clip that starts by itself also stops by itself, once nobody has touched it for ten minutes. */
  autoplay?: boolean;
  /** Plays the clip once and then calls `onEnd`. In a browser, `onEnd` is never called for a clip that repeats. */
  playOnce?: boolean;
  onEnd?: () => void;
}

/** Milliseconds after which a clip that could not be loaded is tried again. */
const retryMs = 3000;

/** The silent clip of an exercise. Other sound keeps playing. */
export function ExerciseVideo({
  ref,
  video,
  size = 250,
  autoplay = true,
  playOnce = false,
  onEnd,
}: ExerciseVideoProps) {
  const source = findSource(video);
  const address = source && withPicture(source);
  const [readyAddress, setReadyAddress] = useState<typeof address>(null);
  const [isPaused, setIsPaused] = useState(true);
  /**
   * The last failure, with the player of its clip. Each failure is a new record, which starts the wait for another try.
   */
  const [failure, setFailure] = useState<{ player: VideoPlayer }>();
  const isReady = address !== null && address === readyAddress;
  // A phone stops the clip when the app leaves the screen, and doesn't start it again.
  const isForeground = useForeground();
  const [touches, setTouches] = useState(0);
  const isWatched = useTenMinutes(autoplay && isForeground, touches) || !autoplay;
  const isPlaying = isReady && !isPaused && isForeground && isWatched;

  const player = useVideoPlayer(keepOnPhone(address), (newPlayer) => {
    newPlayer.muted = true;
    newPlayer.audioMixingMode = 'mixWithOthers';
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') setFailure({ player });
  });
  useEffect(() => {
    if (failure?.player !== player) return;
    const timer = setTimeout(
      () => player.replaceAsync(keepOnPhone(address)).catch(() => setFailure({ player })),
      retryMs,
    );
    return () => clearTimeout(timer);
  }, [failure, player, address]);
  useEffect(() => {
    player.loop = !playOnce;
  }, [player, playOnce]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  useEffect(() => {
    // Android also keeps the screen on for a clip that can't be loaded. It adds a listener each time it is told to.
    if (player.keepScreenOnWhilePlaying !== isWatched) player.keepScreenOnWhilePlaying = isWatched;
  }, [player, isWatched]);

  useImperativeHandle(ref, () => ({
    pause: () => setIsPaused(true),
    start: () => setIsPaused(false),
    resetPosition: () => {
      player.currentTime = 0;
      // Otherwise, a clip that has ended would not start again.
      if (isPlaying) player.play();
    },
  }));

  return (
    <View
      onStartShouldSetResponderCapture={() => {
        setTouches(touches + 1);
        return false;
      }}
      style={[styles.box, { height: size }]}
    >
      {address && (
        <VideoView
          // A view calls `onFirstFrameRender` for its first clip only, so each clip gets a new view.
          key={address}
          player={player as ViewablePlayer}
          style={[StyleSheet.absoluteFill, styles.clip, { height: size }, !isReady && styles.loading]}
          contentFit="cover"
          nativeControls={false}
          allowsPictureInPicture={false}
          playsInline
          onFirstFrameRender={() => {
            setReadyAddress(address);
            if (autoplay) setIsPaused(false);
            // In a browser, a clip that took long to load starts to play by itself.
            else if (isPaused) player.pause();
          }}
        />
      )}
      {!isReady && <Spinner />}
    </View>
  );
}

function findSource(video: ExerciseVideoProps['video']) {
  if (typeof video === 'object') return video?.file ?? null;
  return video && isValidUrl(video) ? video : null;
}

/** Android loads a clip again for each repetition, unless it may keep it. Clips of the app itself are there already. */
const keepOnPhone = (address: string | number | null) =>
  Platform.OS === 'android' && typeof address === 'string' ? { uri: address, useCaching: true } : address;

/**
 * In the library's types for browsers, the view takes a class, and the hook only gives its interface. It is the same
 * player.
 */
type ViewablePlayer = ComponentProps<typeof VideoView>['player'];

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  clip: { width: '100%' },
  loading: { opacity: 0 },
});
