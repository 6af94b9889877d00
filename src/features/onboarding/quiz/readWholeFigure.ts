interface WholeFigure {
  digits: string;
  /**
   * All that was typed, if there is a point or comma in it, because the next digits belong to that: after "1," the
   * field shows 100 cm, and a 7 makes it 170.
   */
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
