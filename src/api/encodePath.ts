/**
 * Builds the path of a call: encodePath`/api/runs/${id}`. A value stays one piece of the path or query, whatever
 * a link or a reply has put into it.
 */
export const encodePath = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw({ raw: texts }, ...values.map(encodeValue));

/**
 * As parts of an address, "." and ".." mean this folder and the one above, even if they are encoded as "%2E". So their
 * dots are encoded twice.
 */
const encodeValue = (value: string | number) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'));
