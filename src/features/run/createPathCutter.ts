import type { TarvoLocation } from '@/records/run';
import { isLeap } from '@/utils/run/locations';

/**
 * Cuts a path wherever the phone seems to have leapt to another place. The returned function can be called each second
 * while the path grows: it only looks at the new points.
 */
export function createPathCutter() {
  const cuts = [0];
  let length = 1;

  return function cutPath(path: readonly TarvoLocation[]): (readonly TarvoLocation[])[] {
    for (; length < path.length; length++) {
      const [before, point] = [path[length - 1], path[length]];
      if (before && point && isLeap(before, point)) cuts.push(length);
    }
    return cuts.map((cut, index) => path.slice(cut, cuts[index + 1]));
  };
}
