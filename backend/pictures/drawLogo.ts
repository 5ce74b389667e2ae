import { escapeText, paletteOf } from './palette.ts';

/** A brand's or programme's name beside its sign. */
export function drawLogo(name: string): string {
  const { light, base, dark } = paletteOf(name);
  const size = Math.min(26, Math.floor(230 / name.length));
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 216 128">',
    `<circle cx="108" cy="44" r="26" fill="${light}"/>`,
    `<path d="M108 26 C122 34 122 52 108 62 C94 52 94 34 108 26 Z" fill="${base}"/>`,
    `<text x="108" y="102" font-family="Arial, Helvetica, sans-serif" font-size="${size}" font-weight="700"`,
    ` text-anchor="middle" fill="${dark}">${escapeText(name)}</text></svg>`,
  ].join('');
}
