import { useEffect, useState } from 'react';
import { watchPosition } from '@/platform/watchPosition';
import type { Coordinate } from './runShapes';

/** Where the runner is, for a map's dot. Watch only what can be seen, and only with the permission to. */
export function useRunnerPosition(isWatched: boolean): Coordinate | undefined {
  const [position, setPosition] = useState<Coordinate>();
  useEffect(() => (isWatched ? watchPosition(setPosition) : undefined), [isWatched]);
  return isWatched ? position : undefined;
}
