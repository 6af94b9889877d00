/** Makes something as often as it is asked for, and once when nobody says how often. Each one is a record of its own. */
export const repeat = <Item>(times: number | undefined, make: () => Item): Item[] =>
  Array.from({ length: times || 1 }, make);
