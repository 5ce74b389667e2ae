import { chance, choose } from './chance.ts';
import { type CategoryNode, type Line, readCatalogue } from './readCatalogue.ts';
import type { Region } from './regions.ts';

/** What an article comes in; its picture shows it. */
export type Packaging =
  'box' | 'bottle' | 'device' | 'dropper' | 'jar' | 'pack' | 'pen' | 'sachet' | 'spray' | 'tube';

const gaps = ['availability', 'brand', 'image', 'price', 'seller'] as const;
type Gap = (typeof gaps)[number];

export interface CatalogueProduct {
  sku: number;
  ean: string;
  name: string;
  brand: string;
  manufacturer: string;
  packageQty: string;
  dosage?: string;
  substance?: string;
  packaging: Packaging;
  grams: number;
  path: [CategoryNode, CategoryNode, CategoryNode];
  codTarja: number;
  isCooled: boolean;
  sellerId: string;
  /** Price before any offer */
  listCents: number;
  /** Price for everybody */
  cents: number;
  bulk?: { qty: number; cents: number };
  programme?: { id: number; cents: number };
  /** Benefit cards lower its price */
  hasBenefit: boolean;
  isSignable: boolean;
  isBlackFriday: boolean;
  /** "regionally" is out of the regular stock, but some regions can deliver it. */
  stocked: 'nowhere' | 'regionally' | 'everywhere';
  /** What the article's record lacks: somebody forgot it, or a system in between lost it. */
  gap?: Gap;
  /** Best sellers first */
  sales: number;
}

const makers = ['Orvalis', 'Verdelume', 'Jacarandis', 'Pontalba', 'Serralinda'];

const packagings: [RegExp, Packaging][] = [
  [/gotas|sérum/i, 'dropper'],
  [/spray|aerosol|roll-on/i, 'spray'],
  [/sachê|barra de|gaze|curativo/i, 'sachet'],
  [/caneta/i, 'pen'],
  [/termômetro|medidor|inalador/i, 'device'],
  [/fralda|lenço|absorvente/i, 'pack'],
  [/whey|creatina|máscara|polivit|ômega|magnésio|cálcio|vitamina|complexo b|antissinais/i, 'jar'],
  [/creme dental|gel |pomada|creme|protetor solar facial|protetor labial/i, 'tube'],
  [
    /xarope|suspensão|solução|frasco|shampoo|condicionador|líquido|íntimo|enxaguante|água|solar|hidratante|mamadeira|álcool|soro/i,
    'bottle',
  ],
];

const grams: Record<Packaging, number> = {
  box: 60,
  bottle: 320,
  device: 500,
  dropper: 70,
  jar: 450,
  pack: 1500,
  pen: 120,
  sachet: 60,
  spray: 160,
  tube: 110,
};

const amount =
  /(\d[\d.,]*(?: x [\d.,]+)? (?:comprimidos?(?: efervescentes)?|cápsulas?|pastilhas|sachês|canetas?|unidades?|doses|ml|cm|m|g))$/;
const strength = /^\d[\d.,]* ?(?:%|mg|mcg|g|UI)(?:\/\d* ?(?:ml|g))?(?= )/;

function eanOf(sku: number): string {
  const digits = `789${String(sku).padStart(9, '0')}`;
  const sum = [...digits].reduce(
    (total, digit, index) => total + Number(digit) * (index % 2 === 0 ? 1 : 3),
    0,
  );
  return digits + ((10 - (sum % 10)) % 10);
}

/** Prices end in 9. */
const round = (cents: number) => Math.max(Math.round(cents / 10) * 10 - 1, 99);

interface Variant {
  sku: number;
  name: string;
  brand: string;
  manufacturer: string;
  cents: number;
  isBrand: boolean;
}

/** A medicine is sold under its brand and as three makers' generics, anything else by each of its brands. */
function variantsOf(line: Line): (Variant & { presentation: string })[] {
  return line.variants.flatMap(({ name: presentation, cents }, index) => {
    const first = line.code * 100 + index * 10;
    if (!line.medicine) {
      return line.brands.map((brand, position) => ({
        sku: first + position,
        presentation,
        name: `${line.name} ${brand} ${presentation}`,
        brand,
        manufacturer: `${brand} do Brasil`,
        cents: round(cents * (1 - position * 0.08)),
        isBrand: true,
      }));
    }
    const maker = (offset: number) => makers[(line.code + offset) % makers.length] ?? '';
    const generic = (position: number) => ({
      sku: first + position,
      presentation,
      name: `${line.name} ${presentation} Genérico ${maker(position)}`,
      brand: maker(position),
      manufacturer: `${maker(position)} Farmacêutica`,
      cents: round(cents * (0.95 + position * 0.05)),
      isBrand: false,
    });
    const [brand = ''] = line.brands;
    return [
      { ...generic(0), name: `${brand} ${presentation}`, brand, cents: round(cents * 1.7), isBrand: true },
      generic(1),
      generic(2),
      generic(3),
    ];
  });
}

function offersOf({ sku, cents, isBrand }: Variant, line: Line) {
  const kind = chance(sku, 'offer');
  const programmeId = isBrand ? line.medicine?.programmeId : undefined;
  if (programmeId) {
    const off = choose([0.25, 0.35, 0.45], sku, 'programme');
    return { cents, programme: { id: programmeId, cents: round(cents * (1 - off)) } };
  }
  if (kind < 0.3)
    return { cents: round(cents * (1 - choose([0.1, 0.15, 0.2, 0.25, 0.3, 0.4], sku, 'sale'))) };
  if (kind < 0.45) {
    const qty = choose([2, 3], sku, 'bulk');
    return { cents, bulk: { qty, cents: round(cents * (1 - choose([0.1, 0.2, 0.3], sku, 'off'))) } };
  }
  return { cents };
}

function productsOf(line: Line): CatalogueProduct[] {
  return variantsOf(line).map(variant => {
    const { sku, presentation } = variant;
    const text = `${line.medicine ? '' : line.name} ${presentation} `;
    const packaging = packagings.find(([words]) => words.test(text))?.[1] ?? 'box';
    const isMarketplace = !line.medicine && chance(sku, 'seller') < 0.15;
    const isControlled = (line.medicine?.tarja ?? 1) > 2;
    const isCooled = line.medicine?.isCooled ?? false;
    const stock = chance(sku, 'stock');
    return {
      sku,
      ean: eanOf(sku),
      name: variant.name,
      brand: variant.brand,
      manufacturer: variant.manufacturer,
      packageQty: amount.exec(presentation)?.[1] ?? '',
      dosage: strength.exec(presentation)?.[0],
      substance: line.medicine && line.name,
      packaging,
      grams: grams[packaging],
      path: line.path,
      codTarja: line.medicine?.tarja ?? 1,
      isCooled,
      sellerId: isMarketplace ? choose(['101', '102', '103'], sku, 'which') : '1',
      listCents: variant.cents,
      ...offersOf(variant, line),
      hasBenefit: !isMarketplace && chance(sku, 'benefit') < 0.25,
      isSignable: !isMarketplace && !isControlled && !isCooled && chance(sku, 'signable') < 0.4,
      isBlackFriday: chance(sku, 'season') < 0.1,
      stocked:
        stock < 0.04
          ? 'nowhere'
          : stock < 0.08 && !isMarketplace && !isControlled
            ? 'regionally'
            : 'everywhere',
      gap: chance(sku, 'gaps') < 0.03 ? choose(gaps, sku, 'gap') : undefined,
      sales: Math.floor(chance(sku, 'sales') * 1000) + (variant.isBrand ? 300 : 0),
    };
  });
}

const { categories, lines } = readCatalogue();

export { categories };
export const products: CatalogueProduct[] = lines.flatMap(productsOf);

const bySku = new Map(products.map(product => [product.sku, product]));

export const findProduct = (sku: string | number | null | undefined) => bySku.get(Number(sku));

export const priceIn = (cents: number, region: Region) => Math.round(cents * region.priceFactor);

/** Units that a region's regular stock holds. */
export function stockIn({ sku, stocked }: CatalogueProduct, { branchId }: Region): number {
  if (stocked !== 'everywhere') return 0;
  return chance(sku, 'units', branchId) < 0.03 ? 0 : 5 + Math.floor(chance(sku, 'amount', branchId) * 40);
}
