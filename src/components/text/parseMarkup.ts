export interface MarkupPart {
  text: string;
  /** The tag around it; plain text has none. */
  tag?: string;
}

/** Splits "See <b>this</b>." at its tags. Tags have no attributes and don't nest; one without a partner is text. */
export function parseMarkup(markup: string): MarkupPart[] {
  const parts: MarkupPart[] = [];
  let end = 0;
  for (const match of markup.matchAll(/<(\w+)>(.*?)<\/\1>/gs)) {
    const [whole, tag, text = ''] = match;
    if (match.index > end) parts.push({ text: markup.slice(end, match.index) });
    parts.push({ text, tag });
    end = match.index + whole.length;
  }
  if (end < markup.length) parts.push({ text: markup.slice(end) });
  return parts;
}
