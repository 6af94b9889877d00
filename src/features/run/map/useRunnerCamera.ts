import { useEffect, useRef, useState } from 'react';
import type { MapCamera } from '@/platform/map.types';
import { type Coordinate, toPosition } from './runShapes';

const zoom = 14;
/** Long enough to find the next turn, short enough for a phone that goes back into its pocket. */
const timeToLookAround = 10_000;

/** Keeps a map on the runner, except for a while after somebody has touched it. */
export function useRunnerCamera(runner: Coordinate | undefined, isFollowing: boolean) {
  const [camera, setCamera] = useState<MapCamera>();
  const [touchedAt, setTouchedAt] = useState<number>();
  const isWithRunner = useRef(false);
  const staysWithRunner = isFollowing && touchedAt === undefined;

  useEffect(() => {
    if (touchedAt === undefined) return;
    const timer = setTimeout(() => setTouchedAt(undefined), timeToLookAround);
    return () => clearTimeout(timer);
  }, [touchedAt]);

  useEffect(() => {
    if (!runner) return;
    const onRunner = { center: toPosition(runner), zoom, isSmallStep: isWithRunner.current };
    isWithRunner.current = staysWithRunner;
    setCamera((current) => (current && !staysWithRunner ? current : onRunner));
  }, [runner, staysWithRunner]);

  return {
    camera,
    lookAround() {
      if (isFollowing) setTouchedAt(Date.now());
    },
  };
}
