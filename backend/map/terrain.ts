import { chance } from '../data/chance.ts';
import { cities, type Position } from '../data/places.ts';

/** A place on the flat map of the world, from 0 to 1 eastward and southward. */
export interface Point {
  x: number;
  y: number;
}

export function toPoint({ latitude, longitude }: Position): Point {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

/** The Atlantic coast from north to south, some kilometres off the cities: latitude, longitude */
const coast = `
5 -51, 0.9 -49.9, -0.2 -48.3, -0.6 -47.3, -1.1 -46, -1.5 -44.9, -2.4 -44.1, -2.75 -42.3, -2.8 -41.2, -2.85 -40,
-3.6 -38.4, -4.7 -37.2, -5 -36, -5.15 -35.4, -5.8 -35.1, -7.12 -34.7, -8.05 -34.75, -9.7 -35.55, -10.5 -36.3,
-11 -36.95, -12.6 -37.9, -13.05 -38.4, -13.9 -38.9, -15.8 -38.85, -17.7 -39.1, -19.6 -39.7, -20.4 -40.2,
-21.6 -41, -22.05 -41, -22.95 -41.95, -23.08 -43.15, -23.1 -44.3, -23.4 -45, -23.85 -45.4, -24.08 -46.25,
-24.6 -47.2, -25.3 -48, -26.2 -48.45, -27.1 -48.4, -27.65 -48.35, -28.6 -48.75, -29.4 -49.7, -30.3 -50.2,
-32.1 -52, -33.75 -53.4, -35 -54.9`;

export const coastline: Point[] = coast.split(',').map(place => {
  const [latitude = 0, longitude = 0] = place.trim().split(' ').map(Number);
  return toPoint({ latitude, longitude });
});

export function isSea({ x, y }: Point): boolean {
  const next = coastline.findIndex(point => point.y > y);
  const to = coastline[next];
  const from = coastline[next - 1];
  if (!from || !to) return false;
  return x > from.x + ((to.x - from.x) * (y - from.y)) / (to.y - from.y);
}

export const townCentres = cities.map(city => ({
  ...toPoint(city),
  city,
  radius: (0.1 + Math.sqrt(city.stores) * 0.045) / 360,
}));

export const isTown = ({ x, y }: Point) =>
  townCentres.some(centre => Math.hypot(centre.x - x, centre.y - y) < centre.radius);

/** Bends the plane a little, so that streets drawn straight don't lie like a chessboard. */
export const bend = ({ x, y }: Point): Point => ({
  x: x + 1.6e-5 * Math.sin(y * 31_000) + 1.5e-6 * Math.sin(y * 140_000),
  y: y + 1.6e-5 * Math.sin(x * 27_000 + 1) + 1.5e-6 * Math.sin(x * 110_000),
});
export const MOST_BENT = 1.8e-5;

export interface Park extends Point {
  radius: number;
}

const PARK_CELL = 2 ** -14;

/** The parks that reach into a square of the map. */
export function parksIn({ x, y }: Point, size: number): Park[] {
  const parks: Park[] = [];
  for (let column = Math.floor(x / PARK_CELL) - 1; column * PARK_CELL < x + size + PARK_CELL; column += 1) {
    for (let row = Math.floor(y / PARK_CELL) - 1; row * PARK_CELL < y + size + PARK_CELL; row += 1) {
      const luck = chance(column, row, 'park');
      if (luck > 0.45) continue;
      parks.push({
        x: (column + chance(column, row, 'x')) * PARK_CELL,
        y: (row + chance(column, row, 'y')) * PARK_CELL,
        radius: (0.06 + luck * 0.45) * PARK_CELL,
      });
    }
  }
  return parks;
}

const RIVERS = 2 ** -11;

/** The rivers, each a line from west to east, that reach into these latitudes. */
export function riversIn(top: number, height: number): { name: number; at: (x: number) => number }[] {
  const rivers: { name: number; at: (x: number) => number }[] = [];
  for (let name = Math.floor(top / RIVERS) - 1; name * RIVERS < top + height + RIVERS; name += 1) {
    rivers.push({
      name,
      at: x =>
        RIVERS *
        (name +
          0.35 +
          0.2 * Math.sin(x * 3300 + name * 2.1) +
          0.05 * Math.sin(x * 15_000 + name) +
          0.012 * Math.sin(x * 61_000)),
    });
  }
  return rivers;
}
