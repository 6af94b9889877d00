/**
 * A number that tells the people of one phone apart without naming them. There are only a million numbers, so nobody
 * can be found by theirs, and still two people on one phone hardly ever have the same. Never change the calculation:
 * later versions have to understand the numbers that phones have stored.
 */
export function markPerson(code: string): number {
  let hash = 0x811c9dc5;
  for (const character of code) hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 0x01000193);
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  hash ^= hash >>> 16;
  // Never 0, which would look as if there were no number.
  return (hash >>> 12) + 1;
}
