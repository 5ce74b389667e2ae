import { type CatalogueProduct, products } from '../data/products.ts';
import { toPrice } from '../money.ts';
import type { Brand } from '../state.ts';
import { breakLines } from './breakLines.ts';
import { drawPdf, type PdfMark } from './drawPdf.ts';

/** The flyer of each price range, by its pages' titles. The last range's flyer is not out yet. */
const titles = ['Ofertas da semana', 'Para toda a família', 'Beleza e cuidado', 'Leve mais, pague menos'];
const flyers: Record<number, string[]> = { 1: titles, 2: titles.slice(0, 3), 3: titles.slice(0, 1) };

type Color = readonly [number, number, number];
const brandColors: Record<Brand, Color> = { calmitov: [200, 0, 20], calmiquor: [0, 110, 122] };
const white: Color = [255, 255, 255];
const grey: Color = [109, 113, 136];
const packages: Color[] = [
  [245, 200, 90],
  [120, 180, 220],
  [150, 200, 140],
  [225, 150, 170],
  [180, 160, 215],
];

const WIDTH = 595;
const HEIGHT = 842;
const COLUMNS = 3;
const CELL = { width: 172, height: 216 };
const A_PAGE = 9;

function drawOffer(product: CatalogueProduct, place: number, color: Color): PdfMark[] {
  const x = 32 + (place % COLUMNS) * (CELL.width + 8);
  const y = 112 + Math.floor(place / COLUMNS) * (CELL.height + 8);
  const shade = packages[product.sku % packages.length] ?? grey;
  const names = breakLines(product.name, 26).slice(0, 3);
  const was = product.cents < product.listCents ? `De ${toPrice(product.listCents).label}` : 'Preço baixo';
  return [
    { kind: 'box', x, y, ...CELL, color: [246, 246, 249] },
    { kind: 'box', x: x + 56, y: y + 14, width: 60, height: 78, color: shade },
    { kind: 'box', x: x + 56, y: y + 44, width: 60, height: 24, color: white },
    { kind: 'text', x: x + 60, y: y + 59, size: 8, text: product.brand.slice(0, 12), isBold: true },
    ...names.map(
      (text, line): PdfMark => ({ kind: 'text', x: x + 10, y: y + 112 + line * 13, size: 10, text }),
    ),
    { kind: 'text', x: x + 10, y: y + 166, size: 9, text: was, color: grey },
    {
      kind: 'text',
      x: x + 10,
      y: y + 194,
      size: 22,
      text: toPrice(product.cents).label,
      isBold: true,
      color,
    },
  ];
}

/** The offers flyer of a price range as a PDF in base64; nothing when the range has none. */
export function drawFlyer(priceRange: number, brand: Brand): string | undefined {
  const flyer = flyers[priceRange];
  const color = brandColors[brand];
  const offers = products.filter(({ codTarja, stocked }) => codTarja <= 1 && stocked === 'everywhere');
  const pages = flyer?.map((title, page) => ({
    width: WIDTH,
    height: HEIGHT,
    marks: [
      { kind: 'box', x: 0, y: 0, width: WIDTH, height: 92, color },
      { kind: 'text', x: 32, y: 58, size: 32, text: title, isBold: true, color: white },
      ...offers
        .slice((priceRange * titles.length + page) * A_PAGE)
        .slice(0, A_PAGE)
        .flatMap((product, place) => drawOffer(product, place, color)),
      {
        kind: 'text',
        x: 32,
        y: 812,
        size: 9,
        text: `Ofertas válidas nas lojas participantes, enquanto durarem os estoques. Página ${page + 1} de ${flyer.length}.`,
        color: grey,
      },
    ] satisfies PdfMark[],
  }));
  return pages && drawPdf(pages).toString('base64');
}
