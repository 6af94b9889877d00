/**
 * Tells the people of one phone apart without naming them. There are only a million marks: nobody is found by theirs, and
 * two people on one phone hardly ever share one. What is stored has to be understood by later versions, so it never
 * changes.
 */
export function markPerson(code: string): number {
  let hash = 0x811c9dc5;
  for (const character of code) hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 0x01000193);
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  hash ^= hash >>> 16;
  // Never 0, which would read like none.
  return (hash >>> 12) + 1;
}
