import { breakLines } from './breakLines.ts';
import { escapeText, type Palette, paletteOf } from './palette.ts';

const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const line = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

/** What stands for each category, on a field of 400 by 400 */
const drawings: Record<string, (colors: Palette) => string[]> = {
  card: ({ light, base, dark }) => [
    rect(60, 110, 280, 180, 18, base),
    rect(60, 150, 280, 34, 0, dark),
    rect(84, 216, 92, 18, 9, light),
    path('M268 214 c14 -22 42 0 0 34 c-42 -34 -14 -56 0 -34', light),
  ],
  phone: ({ light, base, dark }) => [
    rect(130, 60, 140, 270, 24, dark),
    rect(142, 84, 116, 212, 8, light),
    circle(200, 314, 8, light),
    path('M168 214 h16 v36 h-16 z M192 186 h16 v64 h-16 z M216 154 h16 v96 h-16 z', base),
  ],
  headphones: ({ base, dark }) => [
    line('M96 236 C82 60 318 60 304 236', dark, 22),
    rect(70, 204, 60, 104, 26, base),
    rect(270, 204, 60, 104, 26, base),
  ],
  pot: ({ light, base, dark }) => [
    rect(92, 160, 216, 150, 26, base),
    rect(80, 142, 240, 26, 13, dark),
    rect(180, 112, 40, 30, 12, dark),
    rect(44, 196, 54, 22, 11, dark),
    rect(302, 196, 54, 22, 11, dark),
    rect(120, 196, 18, 78, 9, light),
  ],
  heart: ({ light, base }) => [
    path(
      'M200 322 C40 216 84 92 160 96 C186 98 200 122 200 132 C200 122 214 98 240 96 C316 92 360 216 200 322 Z',
      base,
    ),
    line('M96 208 h54 l22 -44 l34 88 l22 -44 h76', light, 14),
  ],
  ball: ({ light, base, dark }) => [
    circle(200, 200, 120, base),
    path('M200 146 l50 36 l-19 58 h-62 l-19 -58 z', dark),
    line('M200 146 V84 M250 182 l58 -18 M231 240 l36 50 M169 240 l-36 50 M150 182 l-58 -18', light, 10),
  ],
  bear: ({ light, base, dark }) => [
    circle(124, 118, 44, dark),
    circle(276, 118, 44, dark),
    circle(200, 204, 118, base),
    circle(200, 244, 50, light),
    circle(156, 184, 12, dark),
    circle(244, 184, 12, dark),
    circle(200, 226, 14, dark),
  ],
  paw: ({ base, dark }) => [
    path(
      'M200 192 C256 192 304 262 280 302 C258 336 228 310 200 310 C172 310 142 336 120 302 C96 262 144 192 200 192 Z',
      base,
    ),
    circle(98, 186, 32, dark),
    circle(160, 124, 36, dark),
    circle(240, 124, 36, dark),
    circle(302, 186, 32, dark),
  ],
  glass: ({ light, base, dark }) => [
    path('M132 70 H268 C280 180 244 226 200 226 C156 226 120 180 132 70 Z', light),
    path('M130 130 H270 C268 196 238 226 200 226 C162 226 132 196 130 130 Z', base),
    rect(192, 222, 16, 92, 0, dark),
    rect(144, 306, 112, 18, 9, dark),
  ],
  suitcase: ({ light, base, dark }) => [
    line('M156 130 V88 H244 V130', dark, 16),
    rect(96, 124, 208, 186, 22, base),
    rect(136, 124, 16, 186, 0, light),
    rect(248, 124, 16, 186, 0, light),
    circle(134, 322, 14, dark),
    circle(266, 322, 14, dark),
  ],
  hand: ({ base, dark }) => [
    path(
      'M200 196 C118 140 142 76 180 80 C194 82 200 94 200 100 C200 94 206 82 220 80 C258 76 282 140 200 196 Z',
      base,
    ),
    path(
      'M70 246 C130 206 170 236 200 250 H252 C276 250 276 280 252 280 H200 C262 288 300 250 324 238 C346 228 356 252 338 266 C300 300 262 322 214 322 C160 322 120 300 70 312 Z',
      dark,
    ),
  ],
};

/** A category's sign alone */
export function drawCategory(name: string): string | undefined {
  const shapes = drawings[name]?.(paletteOf(name));
  return shapes && `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">${shapes.join('')}</svg>`;
}

export function drawReward(name: string, brand: string, picture: string): string {
  const shapes = drawings[picture]?.(paletteOf(name)) ?? [];
  const text = `<text x="200" y="386" font-family="Arial, Helvetica, sans-serif" font-size="24" font-weight="700" text-anchor="middle" fill="${paletteOf(name).dark}">${escapeText(brand)}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><rect width="400" height="400" fill="#fff"/>${shapes.join('')}${text}</svg>`;
}

/** What the programme's banners say, beside a sign */
export function drawProgrammeBanner(title: string, picture: string): string {
  const { light, base, dark } = paletteOf(title);
  const lines = breakLines(title, 17).map(
    (words, index) => `<tspan x="24" y="${78 + index * 30}">${escapeText(words)}</tspan>`,
  );
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 225" preserveAspectRatio="xMidYMid slice">',
    `<rect width="360" height="225" fill="${light}"/><circle cx="290" cy="120" r="104" fill="#fff" opacity=".6"/>`,
    `<circle cx="360" cy="0" r="56" fill="${base}" opacity=".35"/>`,
    `<g transform="translate(204 36) scale(.4)">${(drawings[picture]?.(paletteOf(title)) ?? []).join('')}</g>`,
    `<text font-family="Arial, Helvetica, sans-serif" font-size="24" font-weight="700" fill="${dark}">`,
    `${lines.join('')}</text></svg>`,
  ].join('');
}
