const webAddress = /[-a-zA-Z\d@:%._+~#=]{2,256}\.[a-z]{2,6}\b/;

/** The host and path of the web address in a text, or an empty text if there is none. */
export function prettifyLink(text: string): string {
  if (!webAddress.test(text)) return '';
  const address = text.split('//').pop() ?? '';
  return address.split('?', 1)[0] ?? '';
}

/** Records by their `id`. Of two records with the same id, the later one stays. */
export const reduceArray = <Item extends { id: string | number }>(
  items: readonly Item[],
): Record<string, Item> => Object.fromEntries(items.map((item) => [item.id, item]));

export const firstCapitalLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const formatTwoDigits = (value: number) => (value < 10 ? `0${value}` : String(value));

export function amOrPm(hour: number | string): 'am' | 'pm' {
  const number = Number(hour);
  return number === 24 || number < 12 ? 'am' : 'pm';
}
