import { getElapsed } from './getElapsed';

/** The way from one point to the next. The times are those of the points. */
export interface Step {
  from: string;
  to: string;
  /** Metres. */
  distance: number;
}

/** What of a step was run by that moment, if anything: the pace in it is taken for even. */
export function cutStep(step: Step, moment?: string): Step | undefined {
  const { from, to, distance } = step;
  if (!moment || moment <= from || to <= from) return undefined;
  if (to <= moment) return step;
  return { from, to: moment, distance: distance * (getElapsed(from, moment) / getElapsed(from, to)) };
}
