import type { CatalogueProduct } from '../data/products.ts';
import { packagings } from './packagings.ts';
import { escapeText, paletteOf } from './palette.ts';

/** The article in its packaging, in its brand's colours. */
export function drawProduct({ brand, packaging, packageQty }: CatalogueProduct): string {
  const colors = paletteOf(brand);
  const { shapes, label } = packagings[packaging](colors);
  const size = Math.min(30, Math.floor((label.width / brand.length) * 1.6));
  const text = (content: string, y: number, fontSize: number, weight: number) =>
    `<text x="${label.x}" y="${y}" font-size="${fontSize}" font-weight="${weight}">${escapeText(content)}</text>`;
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">',
    '<rect width="400" height="400" fill="#fff"/><ellipse cx="200" cy="346" rx="150" ry="12" fill="#eef0f4"/>',
    shapes,
    `<g font-family="Arial, Helvetica, sans-serif" text-anchor="middle" fill="${colors.dark}">`,
    text(brand, label.y, size, 700),
    text(
      packageQty,
      label.y + size * 0.85,
      Math.min(16, Math.floor((label.width / (packageQty.length || 1)) * 1.7)),
      400,
    ),
    '</g></svg>',
  ].join('');
}
