/** What the app tells the page that counts steps. */
export interface StepCounterOrder {
  /** "position": wait until a whole body stands in the outline. "repetitions": follow that person. */
  mode: 'position' | 'repetitions';
  isCounting: boolean;
}

/** All since the counting began. */
export interface StepCount {
  steps: number;
  /** The time in which pictures came fast enough for no step to be missed. */
  watchedSeconds: number;
  /** The part of it in which the legs could be seen as well. */
  followedSeconds: number;
}

/** What the page reports to the app. */
export type StepCounterReport =
  /** The camera is on and the model is loaded: it looks for a person. */
  | { type: 'looking' }
  | { type: 'position' }
  | ({ type: 'steps' } & StepCount)
  /** Nobody has been seen for some seconds, or another app has taken the camera. */
  | { type: 'lost' }
  /** There is no camera, or no way to count with it. */
  | { type: 'failed' };

/** The page's first message: from now on it takes orders. */
interface Greeting {
  type: 'ready';
}

const mark = 'steps:';

export const writeReport = (report: StepCounterReport | Greeting) => mark + JSON.stringify(report);

/** Undefined if the message isn't from the step counter: a browser's extensions send messages to every page, too. */
export function readReport(message: unknown): StepCounterReport | Greeting | undefined {
  if (typeof message !== 'string' || !message.startsWith(mark)) return undefined;
  return JSON.parse(message.slice(mark.length));
}
