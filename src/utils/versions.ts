/** Whether a version comes after another one. Throws if one of them isn't a version, like "1.2". */
export function isNewerVersion(version: string, other: string): boolean {
  const a = parseVersion(version);
  const b = parseVersion(other);
  const place = a.numbers.findIndex((number, index) => number !== b.numbers[index]);
  if (place >= 0) return (a.numbers[place] ?? 0) > (b.numbers[place] ?? 0);
  // "1.2.0-beta" comes before "1.2.0".
  return !a.preRelease && Boolean(b.preRelease);
}

function parseVersion(text: string) {
  const [, numbers, preRelease] = /^(\d+\.\d+\.\d+)(-[\w.-]+)?(?:\+[\w.-]+)?$/.exec(text) ?? [];
  if (!numbers) throw new Error(`This is no version: ${text}`);
  return { numbers: numbers.split('.').map(Number), preRelease };
}
