import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { withPicture } from '@/components/media/withPicture';
import { PoseWorkoutTutorial } from '@/constants/videos';
import { useTenMinutes } from '@/hooks/useTenMinutes';
import { useInFront } from '@/navigation/useInFront';

interface TutorialVideoProps {
  isPaused: boolean;
  /** The person may have started it with the player's own controls. */
  onPlay: () => void;
}

/** How to run in front of the camera, over and over. Other sound keeps playing. */
export function TutorialVideo({ isPaused, onPlay }: TutorialVideoProps) {
  const player = useVideoPlayer(withPicture(PoseWorkoutTutorial.file), (newPlayer) => {
    newPlayer.loop = true;
    newPlayer.muted = true;
    newPlayer.audioMixingMode = 'mixWithOthers';
  });
  const [isReady, setIsReady] = useState(false);
  const [restarts, setRestarts] = useState(0);
  const isInFront = useInFront();
  const isWatched = useTenMinutes(isInFront, restarts);
  // An iPhone also reports a pause at the end of each round, so a pause says nothing about the person.
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (!isPlaying) return;
    onPlay();
    // Stopped after ten minutes, it can be started again with the controls.
    if (!isWatched) setRestarts(restarts + 1);
  });
  useEffect(() => {
    // On Android, a clip that fills the screen lies over the app, and plays on.
    if (!isReady || !isInFront) return;
    if (isPaused || !isWatched) player.pause();
    else player.play();
  }, [player, isReady, isInFront, isPaused, isWatched]);
  return (
    <VideoView
      player={player as ViewablePlayer}
      style={styles.clip}
      contentFit="contain"
      allowsPictureInPicture={false}
      playsInline
      onFirstFrameRender={() => setIsReady(true)}
    />
  );
}

/**
 * By the library's types, a browser's `VideoView` doesn't accept the player that `useVideoPlayer` returns. In fact it
 * does.
 */
type ViewablePlayer = ComponentProps<typeof VideoView>['player'];

const styles = StyleSheet.create({
  clip: { height: '100%', maxWidth: '100%', aspectRatio: 9 / 16, borderRadius: 12, overflow: 'hidden' },
});
