interface WholeFigure {
  digits: string;
  /** A point or a comma stands behind the digits, unseen: what is typed next belongs to a fraction. */
  isClosed: boolean;
}

/** What stands in a field for whole figures once its text has changed: 72.5 is 72, pasted or typed sign by sign. */
export function readWholeFigure(newText: string, shown: WholeFigure): WholeFigure {
  const isAddition = newText.length > shown.digits.length && newText.startsWith(shown.digits);
  if (shown.isClosed && isAddition) return shown;
  const [whole = '', ...fractions] = newText.split(/[.,]/);
  const [digits = ''] = /\d+/.exec(whole) ?? [];
  return { digits, isClosed: digits !== '' && fractions.length > 0 };
}
