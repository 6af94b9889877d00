import { z } from 'zod';
import type { LevelStatistics } from '@/records/plan';
import { createCheck } from '@/utils/createCheck';

/** The statistics of each level, by its number. Leaves out those that can't be drawn. */
export const readLevelStatistics = (
  levels?: Record<string, LevelStatistics>,
): Record<string, LevelStatistics> =>
  Object.fromEntries(Object.entries(levels ?? {}).filter(([, statistics]) => isDrawable(statistics)));

const isDrawable = createCheck(() => {
  const figure = z.number().optional();
  const text = z.string().optional();
  return z.object({
    runsCompleted: figure,
    runsTotal: figure,
    displayDistance: text,
    displayTime: text,
    displayPace: text,
  });
});
