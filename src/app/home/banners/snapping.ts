/** A card with its margins. */
const CARD = 308;

/** Where the list stops so that a card stands in the middle; the first one stands at the edge. */
export const snapOffset = (index: number, width: number): number =>
  index === 0 ? 0 : CARD * index - (width - 328) / 2;

/** The card that is nearest to where the list is. */
export function snapIndex(position: number, count: number, width: number): number {
  for (let index = 0; index < count - 1; index += 1) {
    if (position <= (snapOffset(index, width) + snapOffset(index + 1, width)) / 2) return index;
  }
  return Math.max(0, count - 1);
}
