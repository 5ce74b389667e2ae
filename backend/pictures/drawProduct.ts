import type { CatalogueProduct } from '../data/products.ts';
import { packagings } from './packagings.ts';
import { escapeText, paletteOf } from './palette.ts';

type Article = Pick<CatalogueProduct, 'brand' | 'packaging' | 'packageQty'>;

/** An article in its brand's colours, on a field of 400 by 400. Its back has small print in place of the name. */
export function drawArticle(
  { brand, packaging, packageQty }: Article,
  side: 'front' | 'back' = 'front',
): string {
  const colors = paletteOf(brand);
  const { shapes, label } = packagings[packaging](colors);
  const size = Math.min(30, Math.floor((label.width / brand.length) * 1.6));
  const text = (content: string, y: number, fontSize: number, weight: number) =>
    `<text x="${label.x}" y="${y}" font-size="${fontSize}" font-weight="${weight}">${escapeText(content)}</text>`;
  const smallPrint = [0, 1, 2, 3].map(line => {
    const width = label.width * (line === 3 ? 0.5 : 0.8);
    const y = label.y - 24 + line * 11;
    return `<rect x="${label.x - label.width * 0.4}" y="${y}" width="${width}" height="4" rx="2" opacity=".45"/>`;
  });
  const amountSize = Math.min(16, Math.floor((label.width / (packageQty.length || 1)) * 1.7));
  const print =
    side === 'back'
      ? smallPrint
      : [text(brand, label.y, size, 700), text(packageQty, label.y + size * 0.85, amountSize, 400)];
  return `${shapes}<g font-family="Arial, Helvetica, sans-serif" text-anchor="middle" fill="${colors.dark}">${print.join('')}</g>`;
}

export const drawProduct = (product: CatalogueProduct, side?: 'front' | 'back'): string =>
  [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">',
    '<rect width="400" height="400" fill="#fff"/><ellipse cx="200" cy="346" rx="150" ry="12" fill="#eef0f4"/>',
    drawArticle(product, side),
    '</svg>',
  ].join('');
