/** What the page that counts is told, as JSON. */
export interface StepCounterOrder {
  /** First the whole body has to fit the outline; then it is followed. */
  mode: 'position' | 'repetitions';
  isCounting: boolean;
}

/** All since the counting began, in whole seconds. */
export interface StepCount {
  steps: number;
  /** In which pictures followed each other so closely that no step lies between them. */
  watchedSeconds: number;
  /** In which they showed the legs as well. */
  followedSeconds: number;
}

/** What it answers. */
export type StepCounterReport =
  /** The camera and all else is ready: from now on it could find somebody. */
  | { type: 'looking' }
  | { type: 'position' }
  | ({ type: 'steps' } & StepCount)
  /** Nobody has been seen for a while, or the camera was taken away. */
  | { type: 'lost' }
  /** There is no camera, or no way to count with it. */
  | { type: 'failed' };

/** Its first word: from now on it listens. */
interface Greeting {
  type: 'ready';
}

const mark = 'steps:';

export const writeReport = (report: StepCounterReport | Greeting) => mark + JSON.stringify(report);

/** Undefined for what isn't from the counter: extensions of a browser talk to every page. */
export function readReport(message: unknown): StepCounterReport | Greeting | undefined {
  if (typeof message !== 'string' || !message.startsWith(mark)) return undefined;
  return JSON.parse(message.slice(mark.length));
}
