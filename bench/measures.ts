import { appendFileSync } from 'node:fs';

export interface Measure {
  name: string;
  ratio: number;
  /** The greatest ratio that is allowed. */
  bound: number;
  /** The two figures that the ratio compares, for whoever reads the report. */
  figures: string;
}

/** Passes a measure on to scripts/bench.mjs, which prints all of them. */
export function report(measure: Measure) {
  appendFileSync(process.env.MEASURES_FILE ?? '/dev/stdout', `${JSON.stringify(measure)}\n`);
}

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
