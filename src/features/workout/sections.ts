/** The position of an item counted across a list in sections. Without an item, the end of the last section. */
export function getSectionsItemTotalIndex(
  sections: readonly { data: readonly unknown[] }[],
  itemIndex?: number,
  sectionIndex?: number,
): number {
  const before = sections.slice(0, sectionIndex).reduce((total, { data }) => total + data.length, 0);
  return before + (itemIndex ?? sections.at(-1)?.data.length ?? 0);
}
