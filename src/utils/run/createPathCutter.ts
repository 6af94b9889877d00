import type { TarvoLocation } from '@/records/run';
import { isLeap } from './locations';

/**
 * Cuts a path wherever its phone leapt from one place to another. It may be asked again each second while the path
 * grows: only the new points are looked at.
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
