import { escapeText, paletteOf } from './palette.ts';

/** A programme's sign with its name beside it, a word a line. */
export function drawProgramme(name: string): string {
  const { light, base, dark } = paletteOf(name);
  const words = name
    .split(' ')
    .map((word, line) => `<tspan x="52" y="${28 + line * 20}">${escapeText(word)}</tspan>`);
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 140 64">',
    `<circle cx="26" cy="32" r="22" fill="${light}"/>`,
    `<path d="M26 17 C38 24 38 40 26 48 C14 40 14 24 26 17 Z" fill="${base}"/>`,
    `<text font-family="Arial, Helvetica, sans-serif" font-size="18" font-weight="700" fill="${dark}">`,
    `${words.join('')}</text></svg>`,
  ].join('');
}

/** A brand's name beside its sign. */
export function drawLogo(name: string, frame = '0 0 216 128'): string {
  const { light, base, dark } = paletteOf(name);
  // Stories show no more of it than the circle in its middle.
  const size = Math.min(26, Math.floor(180 / name.length));
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${frame}">`,
    `<circle cx="108" cy="44" r="26" fill="${light}"/>`,
    `<path d="M108 26 C122 34 122 52 108 62 C94 52 94 34 108 26 Z" fill="${base}"/>`,
    `<text x="108" y="102" font-family="Arial, Helvetica, sans-serif" font-size="${size}" font-weight="700"`,
    ` text-anchor="middle" fill="${dark}">${escapeText(name)}</text></svg>`,
  ].join('');
}

/** Shows the sign without the name. */
export const drawBrandIcon = (name: string): string => drawLogo(name, '82 18 52 52');
