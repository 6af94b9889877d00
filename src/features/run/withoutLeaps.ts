import type { TarvoLocation } from '@/records/run';
import { isLeap } from '@/utils/run/locations';
import { createPathCutter } from './createPathCutter';

/**
 * The path without the places where the phone only believed to be. Such a stretch looks like any other. So the longest
 * stretch between two leaps is taken for true, and of the others those that can be reached from it.
 */
export function withoutLeaps(path: readonly TarvoLocation[]): readonly TarvoLocation[] {
  const stretches = createPathCutter()(path);
  if (stretches.length < 2) return path;
  const longest = stretches.reduce((best, stretch) => (stretch.length > best.length ? stretch : best));
  const place = stretches.indexOf(longest);
  const way = [longest];
  for (const stretch of stretches.slice(place + 1)) if (follows(way.at(-1), stretch)) way.push(stretch);
  for (const stretch of stretches.slice(0, place).reverse())
    if (follows(stretch, way[0])) way.unshift(stretch);
  return way.flat();
}

function follows(before: readonly TarvoLocation[] = [], after: readonly TarvoLocation[] = []) {
  const [end, start] = [before.at(-1), after[0]];
  return end !== undefined && start !== undefined && !isLeap(end, start);
}
