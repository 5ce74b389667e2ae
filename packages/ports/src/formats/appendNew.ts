/** A list with its next page. What moved there meanwhile, since something came before it, stands in the list once. */
export function appendNew<Item>(
  held: readonly Item[],
  more: readonly Item[],
  keyOf: (item: Item) => unknown,
): Item[] {
  const known = new Set(held.map(keyOf));
  return [...held, ...more.filter(item => !known.has(keyOf(item)))];
}
