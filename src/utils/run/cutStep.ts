import { getElapsed } from './getElapsed';

/** The way from one point to the next. The times are those of the points. */
export interface Step {
  from: string;
  to: string;
  /** Metres. */
  distance: number;
}

/** The part of a step that was run by the given moment, if any. The pace within a step is taken for even. */
export function cutStep(step: Step, moment?: string): Step | undefined {
  const { from, to, distance } = step;
  if (!moment || moment <= from || to <= from) return undefined;
  if (to <= moment) return step;
  return { from, to: moment, distance: distance * (getElapsed(from, moment) / getElapsed(from, to)) };
}
