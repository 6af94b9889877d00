/** The first letter a capital, all others small. */
export const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Keeps a text in one line, for ranges like "103 - 140". */
export const keepTogether = (text: string) => text.replaceAll(' ', '\u00a0').replaceAll('-', '\u2011');

/** An e-mail address that is too long for one line breaks before its "@", and not in mid-word. */
export const breakAddress = (address?: string | null) => address?.replace('@', '\u200b@');

const fractions: Readonly<Record<string, string>> = {
  '¼': '1/4',
  '½': '1/2',
  '¾': '3/4',
  '⅐': '1/7',
  '⅑': '1/9',
  '⅒': '1/10',
  '⅓': '1/3',
  '⅔': '2/3',
  '⅕': '1/5',
  '⅖': '2/5',
  '⅗': '3/5',
  '⅘': '4/5',
  '⅙': '1/6',
  '⅚': '5/6',
  '⅛': '1/8',
  '⅜': '3/8',
  '⅝': '5/8',
  '⅞': '7/8',
};

/** Replaces the first "½" by "1/2", the first "¼" by "1/4", and so on. "1½" becomes "11/2". */
export function clearFractions(text: string): string {
  return Object.entries(fractions).reduce((cleared, [sign, numbers]) => cleared.replace(sign, numbers), text);
}

/** Turns all values of a record into texts, in place. */
export function objToStringVals(record: Record<string, unknown>) {
  for (const key of Object.keys(record)) record[key] = String(record[key]);
  return record;
}

export const toStringArray = (items: readonly unknown[]) => items.map(String);
