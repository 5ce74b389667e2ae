import type { Packaging } from '../data/products.ts';
import type { Palette } from './palette.ts';

export interface Drawing {
  shapes: string;
  /** Where the label's text stands */
  label: { x: number; y: number; width: number };
}

type Draw = (colors: Palette) => Drawing;

const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

const white = '#fff';
const shade = 'rgb(0 0 0 / 8%)';

/** All on a field of 400 by 400, standing on the same ground, lit from the left. */
export const packagings: Record<Packaging, Draw> = {
  box: ({ light, base, dark }) => ({
    shapes: [
      path('M60 130 L90 104 H360 L340 130 Z', light),
      path('M340 130 L360 104 V286 L340 310 Z', dark),
      rect(60, 130, 280, 180, 4, white),
      rect(60, 130, 280, 180, 4, light),
      path('M60 250 C140 215 240 290 340 235 V306 a4 4 0 0 1 -4 4 H64 a4 4 0 0 1 -4 -4 Z', base),
    ].join(''),
    label: { x: 200, y: 196, width: 240 },
  }),
  bottle: ({ light, base, dark }) => ({
    shapes: [
      rect(165, 50, 70, 52, 8, dark),
      path(
        'M160 100 H240 C244 122 276 124 276 160 V326 a18 18 0 0 1 -18 18 H142 a18 18 0 0 1 -18 -18 V160 C124 124 156 122 160 100 Z',
        base,
      ),
      rect(124, 178, 152, 116, 0, light),
      rect(124, 282, 152, 12, 0, dark),
      rect(252, 160, 12, 168, 6, shade),
    ].join(''),
    label: { x: 200, y: 238, width: 138 },
  }),
  dropper: ({ light, base, dark }) => ({
    shapes: [
      path('M182 50 a18 18 0 0 1 36 0 V92 H182 Z', dark),
      rect(168, 90, 64, 38, 6, dark),
      path(
        'M172 128 H228 C230 146 268 150 268 184 V326 a18 18 0 0 1 -18 18 H150 a18 18 0 0 1 -18 -18 V184 C132 150 170 146 172 128 Z',
        base,
      ),
      rect(132, 202, 136, 104, 0, light),
      rect(246, 190, 10, 138, 5, shade),
    ].join(''),
    label: { x: 200, y: 256, width: 124 },
  }),
  spray: ({ light, base, dark }) => ({
    shapes: [
      path('M178 44 H222 a8 8 0 0 1 8 8 V84 H170 V52 a8 8 0 0 1 8 -8 Z', dark),
      path('M150 112 a26 26 0 0 1 26 -26 H224 a26 26 0 0 1 26 26 Z', light),
      rect(146, 112, 108, 232, 14, base),
      rect(146, 170, 108, 112, 0, light),
      rect(234, 120, 8, 216, 4, shade),
    ].join(''),
    label: { x: 200, y: 228, width: 98 },
  }),
  tube: ({ light, base, dark }) => ({
    shapes: [
      path('M120 66 H280 L262 296 H138 Z', light),
      rect(116, 52, 168, 22, 4, base),
      path('M128 168 C170 150 230 190 272 164 L262 296 H138 Z', base),
      path('M146 296 H254 L246 344 a6 6 0 0 1 -6 5 H160 a6 6 0 0 1 -6 -5 Z', dark),
    ].join(''),
    label: { x: 200, y: 128, width: 132 },
  }),
  jar: ({ light, base, dark }) => ({
    shapes: [
      rect(112, 78, 176, 56, 10, dark),
      path(
        'M122 134 H278 C296 146 300 156 300 176 V322 a22 22 0 0 1 -22 22 H122 a22 22 0 0 1 -22 -22 V176 C100 156 104 146 122 134 Z',
        base,
      ),
      rect(100, 186, 200, 112, 0, light),
      rect(276, 170, 12, 150, 6, shade),
    ].join(''),
    label: { x: 200, y: 244, width: 184 },
  }),
  pack: ({ light, base, dark }) => ({
    shapes: [
      path('M70 112 C130 92 270 92 330 112 L342 330 C270 350 130 350 58 330 Z', base),
      path('M160 104 C170 62 230 62 240 104 L228 106 C222 78 178 78 172 106 Z', dark),
      path('M72 176 C140 160 260 160 328 176 L334 264 C260 280 140 280 66 264 Z', light),
      path('M58 330 C130 350 270 350 342 330 L340 306 C270 326 130 326 60 306 Z', dark),
    ].join(''),
    label: { x: 200, y: 222, width: 240 },
  }),
  sachet: ({ light, base, dark }) => ({
    shapes: [
      `<g transform="rotate(-7 200 200)">${rect(96, 76, 190, 250, 8, dark)}</g>`,
      rect(108, 82, 196, 260, 8, light),
      rect(108, 82, 196, 24, 8, base),
      path('M108 250 C170 220 240 280 304 236 V334 a8 8 0 0 1 -8 8 H116 a8 8 0 0 1 -8 -8 Z', base),
    ].join(''),
    label: { x: 206, y: 176, width: 176 },
  }),
  pen: ({ light, base, dark }) => ({
    shapes: [
      rect(52, 168, 150, 64, 30, base),
      rect(150, 168, 150, 64, 0, light),
      rect(300, 178, 30, 44, 4, dark),
      rect(330, 190, 20, 20, 4, base),
      rect(92, 176, 10, 48, 5, dark),
    ].join(''),
    label: { x: 226, y: 208, width: 138 },
  }),
  device: ({ light, base, dark }) => ({
    shapes: [
      rect(92, 84, 216, 250, 34, light),
      rect(116, 112, 168, 104, 12, dark),
      path('M134 168 H166 L180 138 L200 192 L214 168 H266', 'none').replace(
        'fill="none"',
        `fill="none" stroke="${white}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"`,
      ),
      circle(160, 288, 18, base),
      circle(240, 288, 18, white),
    ].join(''),
    label: { x: 200, y: 250, width: 190 },
  }),
};
