/**
 * Random numbers that are always the same for the same name, so that a picture doesn't change from one download to the
 * next.
 */
export function createDice(name: string) {
  let state = 2_166_136_261;
  for (const character of name) state = Math.imul(state ^ character.charCodeAt(0), 16_777_619);

  function roll() {
    state = Math.imul(state ^ (state >>> 15), 2_246_822_519) + 1;
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  }

  return {
    between: (least: number, most: number) => Math.round(least + roll() * (most - least)),
    pick: <Items extends readonly [unknown, ...unknown[]]>(items: Items): Items[number] =>
      items[Math.floor(roll() * items.length)],
  };
}
