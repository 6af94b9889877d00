interface WholeFigure {
  digits: string;
  /** What was typed, once there is a point or a comma in it: what comes next belongs to it, seen or unseen. */
  typed?: string;
}

/**
 * What stands in a field for whole figures once its text has changed, pasted or typed sign by sign: 72.5 is 72, but as
 * a height in centimetres 1.72 is 172.
 */
export function readWholeFigure(newText: string, shown: WholeFigure, unit?: string): WholeFigure {
  const { digits: before, typed } = shown;
  const isAddition = newText.length > before.length && newText.startsWith(before);
  const text = typed !== undefined && isAddition ? typed + newText.slice(before.length) : newText;
  const [whole = '', ...fractions] = text.split(/[.,]/);
  const [digits = ''] = /\d+/.exec(whole) ?? [];
  if (digits === '' || fractions.length === 0) return { digits };
  const isInMetres = unit === 'cm' && /^[1-3]$/.test(digits);
  return { digits: isInMetres ? digits + toCentimetres(fractions.join('')) : digits, typed: text };
}

const toCentimetres = (fraction: string) => fraction.replace(/\D/g, '').padEnd(2, '0').slice(0, 2);
