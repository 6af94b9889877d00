import { appendFileSync } from 'node:fs';

export interface Measure {
  name: string;
  ratio: number;
  /** The ratio may not be greater. */
  bound: number;
  /** What the ratio was made of. */
  figures: string;
}

/** Hands a measure to the program that prints them all. */
export function report(measure: Measure) {
  appendFileSync(process.env.MEASURES_FILE ?? '/dev/stdout', `${JSON.stringify(measure)}\n`);
}

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
