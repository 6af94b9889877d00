/** The value itself when it is a number, infinities included; else 0, after telling `onFail`. */
export function ensureNumber(value: unknown, onFail?: () => void): number {
  if (typeof value === 'number' && !Number.isNaN(value)) return value;
  onFail?.();
  return 0;
}

/** Reads texts the way `Number` does: an empty one is 0, one with a decimal comma is no number. */
export function toNum(value: unknown, onFail?: () => void): number {
  let converted: unknown;
  try {
    converted = Number(value);
  } catch {
    // Symbols and records without a value can't be converted at all.
  }
  return ensureNumber(converted, onFail);
}

/** What was typed, with the digits 0 to 9 and a decimal point: some phones' keys write "٤٠٫٥" or "४०.५". */
export const toPlainDigits = (text: string) =>
  text.replace('٫', '.').replace(/[٠-٩۰-۹०-९০-৯]/g, (digit) => String(otherDigits.indexOf(digit) % 10));

/** Arabic, Persian, Hindi and Bengali. */
const otherDigits = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९০১২৩৪৫৬৭৮৯';

/** How many times b fits into a as a whole. */
export const extractRemainder = (a: number, b: number) => (b === 0 || b > a ? 0 : (a - (a % b)) / b);

/** How much smaller a is than b, in percent with one decimal. */
export const getPercentage = (a: number, b: number) => (b === 0 ? 0 : Math.round((1 - a / b) * 1000) / 10);

export const max0 = (value: number) => Math.max(value, 0);

/** Halves go up, so -2.5 becomes -2. */
export function roundTo(value: number, decimals = 0): number {
  const factor = 10 ** decimals;
  // 1.005 × 100 is stored slightly below 100.5; fifteen digits are what a number really holds.
  return Math.round(Number((value * factor).toPrecision(15))) / factor;
}
