/** A suggested text in pieces, with every occurrence of the typed term marked. */
export function markTerm(text: string, typed: string): { text: string; isTyped: boolean }[] {
  const term = typed.toLowerCase();
  const lower = text.toLowerCase();
  if (!term || !lower.includes(term)) return [{ text, isTyped: false }];
  const pieces = lower.split(term).flatMap((between, index) => [
    { text: index > 0 ? term : '', isTyped: true },
    { text: between, isTyped: false },
  ]);
  return pieces.filter(piece => piece.text);
}
