import type { CatalogueProduct } from '../data/products.ts';
import { breakLines } from './breakLines.ts';
import { drawArticle } from './drawProduct.ts';
import { escapeText, paletteOf } from './palette.ts';

/** What the campaign says on the left, some of its articles on the right; on a tall banner one above the other. */
export function drawBanner(
  title: string,
  articles: CatalogueProduct[],
  width: number,
  height: number,
): string {
  const { light, base, dark } = paletteOf(title);
  const isTall = height > width;
  const fontSize = Math.round(isTall ? width / 10 : Math.min(width / 18, height / 6));
  const room = isTall ? width * 0.9 : width * 0.5;
  const lines = breakLines(title, Math.floor(room / (fontSize * 0.54)));
  const lineHeight = fontSize * 1.2;
  const top = isTall
    ? lineHeight * 1.5
    : height / 2 - ((lines.length - 1) * lineHeight) / 2 + fontSize * 0.35;

  const size = isTall ? width * 0.62 : Math.min(height * 0.9, width * 0.3);
  const middle = isTall ? height * 0.66 : height / 2;
  const pictures = articles.slice(0, 2).map((article, index) => {
    const x = width - size * (index === 0 ? 1.5 : 0.98);
    const y = middle - size * (index === 0 ? 0.56 : 0.44);
    return `<g transform="translate(${x} ${y}) scale(${size / 400})">${drawArticle(article)}</g>`;
  });
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">`,
    `<rect width="${width}" height="${height}" fill="${light}"/>`,
    `<circle cx="${width - size * 0.7}" cy="${middle}" r="${size * 0.8}" fill="${base}" opacity=".35"/>`,
    `<circle cx="${width}" cy="0" r="${size * 0.35}" fill="${base}" opacity=".35"/>`,
    ...pictures,
    `<g font-family="Arial, Helvetica, sans-serif" font-weight="700" font-size="${fontSize}" fill="${dark}">`,
    ...lines.map(
      (line, index) => `<text x="${width * 0.05}" y="${top + index * lineHeight}">${escapeText(line)}</text>`,
    ),
    '</g></svg>',
  ].join('');
}
