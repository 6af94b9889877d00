/** Makes something so many times, or once if no number is given. Each item is an object of its own. */
export const repeat = <Item>(times: number | undefined, make: () => Item): Item[] =>
  Array.from({ length: times || 1 }, make);
