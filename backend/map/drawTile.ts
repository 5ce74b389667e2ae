import { chance, choose } from '../data/chance.ts';
import { districts, streets } from '../data/places.ts';
import { escapeText } from '../pictures/palette.ts';
import {
  bend,
  coastline,
  isSea,
  isTown,
  MOST_BENT,
  type Park,
  type Point,
  parksIn,
  riversIn,
  townCentres,
} from './terrain.ts';

const TILE = 256;

/** Roads of one kind run in a net of this spacing; only those wide enough apart on the screen are drawn. */
const roads = [
  { kind: 'street', spacing: 2 ** -18, fromZoom: 15, width: 2.2, bends: 2, color: '#fff', edge: '#d3cec4' },
  {
    kind: 'avenue',
    spacing: 2 ** -15,
    fromZoom: 12,
    width: 2.4,
    bends: 6,
    color: '#fdf0b8',
    edge: '#d9cb92',
  },
  {
    kind: 'highway',
    spacing: 2 ** -12,
    fromZoom: 10,
    width: 2.4,
    bends: 16,
    color: '#f9c66b',
    edge: '#cf9a3f',
  },
] as const;

type Road = (typeof roads)[number];

/** One square of the map. What lies in the world's units is drawn in the tile's own points. */
class Tile {
  readonly zoom: number;
  readonly size: number;
  readonly x: number;
  readonly y: number;

  constructor(zoom: number, column: number, row: number) {
    this.zoom = zoom;
    this.size = 2 ** -zoom;
    this.x = column * this.size;
    this.y = row * this.size;
  }

  length(inWorld: number): number {
    return (inWorld / this.size) * TILE;
  }

  place({ x, y }: Point): string {
    return `${this.length(x - this.x).toFixed(1)} ${this.length(y - this.y).toFixed(1)}`;
  }

  line(points: Point[]): string {
    return `M${points.map(point => this.place(point)).join('L')}`;
  }

  /** The numbers of the net's lines that may touch the tile, from this edge on. */
  lines(edge: number, spacing: number): number[] {
    const first = Math.floor((edge - MOST_BENT) / spacing);
    const count = Math.ceil((this.size + 2 * MOST_BENT) / spacing) + 1;
    return Array.from({ length: count }, (_, index) => first + index);
  }
}

function drawSea(tile: Tile): string {
  const [first, last] = [coastline[0], coastline.at(-1)];
  if (!first || !last) return '';
  const sea = [...coastline, { x: last.x, y: 1 }, { x: 1, y: 1 }, { x: 1, y: first.y }];
  return `<path d="${tile.line(sea)}Z" fill="#aad3df"/>`;
}

function drawRivers(tile: Tile): string {
  if (tile.zoom < 10) return '';
  const steps = Array.from({ length: 19 }, (_, index) => tile.x + ((index - 1) * tile.size) / 16);
  const paths = riversIn(tile.y, tile.size).map(river => tile.line(steps.map(x => ({ x, y: river.at(x) }))));
  const width = Math.max(1.2, tile.length(3.2e-6));
  return `<path d="${paths.join('')}" fill="none" stroke="#aad3df" stroke-width="${width.toFixed(1)}"/>`;
}

function drawParks(tile: Tile, parks: Park[]): string {
  const corners = (park: Park) =>
    Array.from({ length: 9 }, (_, corner) => {
      const angle = (corner / 9) * 2 * Math.PI;
      const radius = park.radius * (0.8 + 0.4 * chance(park.x, corner));
      return { x: park.x + Math.cos(angle) * radius, y: park.y + Math.sin(angle) * radius };
    });
  const outline = parks.map(park => `${tile.line(corners(park))}Z`).join('');
  return `<path d="${outline}" fill="#c8e6c0" stroke="#c8e6c0" stroke-width="6" stroke-linejoin="round"/>`;
}

function drawRoads(tile: Tile, road: Road, parks: Park[]): string {
  if (tile.zoom < road.fromZoom) return '';
  const { spacing, kind } = road;
  const half = spacing / 2;
  const isOpen = (middle: Point) =>
    !isSea(middle) &&
    (kind === 'highway' || isTown(middle)) &&
    (kind !== 'street' ||
      !parks.some(park => Math.hypot(park.x - middle.x, park.y - middle.y) < park.radius));

  /** From one crossing to the next */
  const piece = (from: Point, across: number, down: number) =>
    Array.from({ length: road.bends + 1 }, (_, step) => {
      const away = (step / road.bends) * spacing;
      return bend({ x: from.x + away * across, y: from.y + away * down });
    });

  const pieces: string[] = [];
  for (const column of tile.lines(tile.x, spacing)) {
    for (const row of tile.lines(tile.y, spacing)) {
      const crossing = { x: column * spacing, y: row * spacing };
      for (const across of [0, 1]) {
        // Here and there two blocks are one.
        if (kind === 'street' && chance(column, row, across) < 0.22) continue;
        const middle = { x: crossing.x + across * half, y: crossing.y + (1 - across) * half };
        if (isOpen(middle)) pieces.push(tile.line(piece(crossing, across, 1 - across)));
      }
    }
  }
  const width = road.width * 1.3 ** Math.max(0, tile.zoom - road.fromZoom);
  const stroke = (color: string, points: number) =>
    `<path d="${pieces.join('')}" fill="none" stroke="${color}" stroke-width="${points.toFixed(1)}" stroke-linecap="round"/>`;
  return stroke(road.edge, width + 1.4) + stroke(road.color, width);
}

function label(tile: Tile, at: Point, text: string, size: number, more = ''): string {
  const [x, y] = tile.place(at).split(' ');
  return `<text x="${x}" y="${y}" font-size="${size}" ${more}>${escapeText(text)}</text>`;
}

function drawNames(tile: Tile): string {
  const names: string[] = [];
  if (tile.zoom >= 4 && tile.zoom < 13) {
    const least = [16, 8, 5, 3, 2][tile.zoom - 4] ?? 0;
    const seen = new Set<string>();
    for (const { city, ...centre } of townCentres) {
      const away = Math.max(Math.abs(centre.x - tile.x), Math.abs(centre.y - tile.y));
      if (city.stores < least || seen.has(city.name) || away > 2 * tile.size) continue;
      seen.add(city.name);
      names.push(label(tile, centre, city.name, 13, 'font-weight="600"'));
    }
  }
  const { spacing } = roads[1];
  if (tile.zoom >= 14) {
    for (const column of tile.lines(tile.x - spacing, spacing)) {
      for (const row of tile.lines(tile.y - spacing, spacing)) {
        const middle = { x: (column + 0.5) * spacing, y: (row + 0.5) * spacing };
        if (!isTown(middle) || isSea(middle)) continue;
        if ((column + row) % 2 === 0)
          names.push(label(tile, middle, choose(districts, column, row).toUpperCase(), 11, 'fill="#7a7266"'));
        if (tile.zoom < 15) continue;
        const avenue = bend({ x: middle.x, y: row * spacing });
        names.push(label(tile, avenue, choose(streets, row, 'avenue'), 10, 'dy="3.5" fill="#6b5f35"'));
      }
    }
  }
  const look = 'font-family="system-ui, Arial, sans-serif" text-anchor="middle" fill="#44403a"';
  return `<g ${look} stroke="#fffdf8" stroke-width="3" paint-order="stroke">${names.join('')}</g>`;
}

/** A square of an invented map of the country, as its real cities lie: sea, rivers, green, streets and names. */
export function drawTile(zoom: number, column: number, row: number): string {
  const tile = new Tile(zoom, column, row);
  const parks = zoom >= 11 ? parksIn(tile, tile.size) : [];
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${TILE} ${TILE}" width="${TILE}" height="${TILE}">`,
    `<rect width="${TILE}" height="${TILE}" fill="#f4f1ea"/>`,
    drawParks(tile, parks),
    drawRivers(tile),
    drawSea(tile),
    ...roads.map(road => drawRoads(tile, road, parks)),
    drawNames(tile),
    '</svg>',
  ].join('');
}
