/**
 * Builds the path of a call: encodePath`/api/runs/${id}`. A value stays one piece of the path or query, whatever
 * a link or a reply has put into it.
 */
export const encodePath = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw({ raw: texts }, ...values.map(encodeValue));

/** One or two dots alone are steps through the path, even when they are encoded once. */
const encodeValue = (value: string | number) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'));
