import { roundTo } from '@/utils/numbers';
import { ozToG } from '@/utils/unitConversion';

/*
 * Amounts as cooks write them: "200", "0.5", "1/2", "2 1/2", or a range of two such figures. They stay texts, so that
 * half a cup is never read as 0.5 cups.
 */

const fraction = String.raw`\d+\/\d+`;
const figure = String.raw`(?:\d+[ -]${fraction}|${fraction}|\d+(?:[.,]\d+)*)`;
const range = String.raw`${figure}(?:\s*[-\u2013]\s*${figure})?`;

/** "2-inch" is no amount, and neither are the first digits of a longer figure. */
const amountAtStart = new RegExp(String.raw`^${range}(?![.,/]?\d|-\p{L})`, 'u');
const everyFigure = new RegExp(figure, 'g');

/** What a measurement begins with, and nothing for "a pinch". */
export const findAmount = (measurement: string) => measurement.match(amountAtStart)?.[0] ?? '';

/** The amount for so many servings. Empty if `count` is no amount. */
export const multiplyIngredient = (count: number | string | undefined, multiplier: number) =>
  changeFigures(count, (value, parts) =>
    parts === 1 ? String(roundTo(value * multiplier, 3)) : writeFraction(value * multiplier, parts),
  );

export const ouncesToGrams = (count: string) =>
  changeFigures(count, (value, parts) => String(Math.round(ozToG(value / parts))));

/** Each figure is handed over as a number of parts of a whole: "2 1/2" as 5 halves, "0.5" as 0.5 wholes. */
function changeFigures(count: number | string = '', change: (value: number, parts: number) => string) {
  const text = String(count);
  if (findAmount(text) !== text || /\/0+(?!\d)/.test(text)) return '';
  return text.replace(everyFigure, (written) => {
    const [numerator = '', parts] = written.split('/');
    if (!parts) return change(toNumber(written), 1);
    const [top = 0, whole = 0] = numerator.split(/[ -]/).map(Number).reverse();
    return change(whole * Number(parts) + top, Number(parts));
  });
}

/** "1,000" is a thousand, "1,5" one and a half. */
const toNumber = (text: string) => Number(text.replace(/,(?=\d{3}(?!\d))/g, '').replace(',', '.'));

function writeFraction(value: number, parts: number): string {
  const divisor = findDivisor(value, parts);
  const [top, bottom] = [value / divisor, parts / divisor];
  const whole = Math.floor(top / bottom);
  const rest = top % bottom;
  return [whole > 0 || rest === 0 ? whole : '', rest > 0 ? `${rest}/${bottom}` : ''].join(' ').trim();
}

const findDivisor = (a: number, b: number): number => (b === 0 ? a : findDivisor(b, a % b));
