import { Localized } from '../texts';

/** "1 produto adicionado à cesta", "3 produtos adicionados à cesta" */
export function addedText(units: number): string {
  const { added, addedMany } = Localized.strings.productDetail.messages;
  return `${units} ${units > 1 ? addedMany : added}`;
}
