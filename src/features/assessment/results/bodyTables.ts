/** Percent of fat: where lean, ideal, average and above average begin, and where the last of them ends. */
export type BodyFatBounds = readonly [number, number, number, number, number];

/** By the highest age that they hold for. */
type BodyFatTable = Readonly<Record<number, BodyFatBounds>>;

export const ageToBodyFatRangesMaleMatrix: BodyFatTable = {
  20: [2, 6.2, 14.3, 20.2, 24.9],
  25: [2.5, 7.3, 15.4, 22.3, 25.8],
  30: [3.5, 10.6, 18.1, 23.4, 26.9],
  35: [4.5, 11.7, 19.2, 24.5, 28],
  40: [5.6, 12.7, 20.2, 25.6, 29],
  45: [6.7, 15.9, 22.8, 27.6, 30.1],
  50: [7.7, 16.9, 23.9, 28.7, 31.2],
  55: [8.8, 18, 25, 29.7, 32.2],
  65: [9.9, 19.1, 26, 31.6, 33.3],
};

export const ageToBodyFatRangesFemaleMatrix: BodyFatTable = {
  20: [11.3, 17.7, 23.2, 30.2, 34.6],
  25: [11.9, 20.3, 25.5, 30.8, 35.2],
  30: [12.5, 20.9, 26.1, 32.5, 35.8],
  35: [13.2, 21.5, 26.7, 33.2, 36.4],
  40: [13.8, 24, 28.8, 33.8, 37],
  45: [14.4, 24.6, 29.4, 35.4, 37.7],
  50: [15, 25.2, 30.1, 36, 38.3],
  55: [15.6, 25.9, 30.7, 36.6, 38.9],
  65: [16.3, 26.5, 31.3, 38.1, 39.5],
};

/** Kilograms for each square metre: where below average, average and above average begin, and the end. */
export type LeanMassBounds = readonly [number, number, number, number];

export const maleLMIRanges: LeanMassBounds = [0, 18, 21, 28];
export const femaleLMIRanges: LeanMassBounds = [0, 15, 18, 25];
