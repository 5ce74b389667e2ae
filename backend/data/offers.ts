import { isInCategory, selectionOf } from './campaigns.ts';
import { type CatalogueProduct, products } from './products.ts';

type Section = 'forYou' | 'highlighted' | 'mightLike';

/** What a customer can activate: a lower price for some products, in the cart of whoever has activated it. */
interface Deal {
  code: string;
  skus: Set<number>;
  /** Per cent off the list price, or cents */
  percent?: number;
  cents?: number;
  /** From so many units on */
  qty?: number;
}

export interface Offer extends Deal {
  section: Section;
  /** The back end's name for what the offer covers and how it lowers the price */
  type: string;
  percent: number;
  category: string;
  brands: string[];
  /** Best sellers first */
  products: CatalogueProduct[];
  /** Until it ends; 0 is today. Some records lack the date. */
  days?: number;
}

/** A coupon that customers see in their list. */
export interface WalletCoupon extends Deal {
  /** 0 and 1 hold for the whole purchase, 2 and 3 for a product; 0 and 2 save an amount, 1 and 3 a percentage. */
  type: 0 | 1 | 2 | 3;
  description: string;
  rules: string[];
  isOnlyApp: boolean;
  days: number;
  minimumCents?: number;
  product?: CatalogueProduct;
  /** Whoever has its code can add it. */
  isSecret?: true;
  /** For members of the club */
  isClub?: true;
}

/** Nothing else lowers their price, so that the offer is seen to do it. */
const canBeOffered = (product: CatalogueProduct) =>
  product.cents === product.listCents &&
  !product.bulk &&
  !product.programme &&
  !product.gap &&
  product.stocked === 'everywhere' &&
  product.sellerId === '1' &&
  product.codTarja <= 1;

const bestSellers = (category: number, brand?: string) =>
  products
    .filter(product => canBeOffered(product) && isInCategory(product, category))
    .filter(product => !brand || product.brand === brand)
    .sort((a, b) => b.sales - a.sales);

/** Code, kind, per cent off, category, and what only some have: a brand, a number of units, days to the end. */
type Row = [code: string, type: string, percent: number, category: number, rest?: Partial<Rest>];
interface Rest {
  brand: string;
  qty: number;
  days: number | null;
}

const table: Record<Section, Row[]> = {
  forYou: [
    ['3_2101', 'ITEM_PORCENTAGEM', 30, 12101, { days: 0 }],
    ['3_2102', 'MARCA_PORCENTAGEM', 25, 12200, { brand: 'Solvanda', days: 1 }],
    ['3_2103', 'GRM_PORCENTAGEM', 20, 11901],
    ['3_2104', 'LMPM_ITEM_PORCENTAGEM', 40, 12401, { qty: 2 }],
    ['3_2105', 'ITEM_PORCENTAGEM', 15, 12502, { days: 20 }],
  ],
  highlighted: [
    ['27_1101', 'ITEM_PORCENTAGEM', 35, 12402],
    ['27_1102', 'GRM_PORCENTAGEM', 30, 12102, { days: 3 }],
    ['27_1103', 'LMPM_ITEM_VALOR', 33, 12103, { qty: 3, days: 12 }],
    ['27_1104', 'MARCA_PORCENTAGEM', 20, 12300, { brand: 'Colinho', days: 1 }],
    ['27_1105', 'ITEM_PORCENTAGEM', 25, 12201, { days: null }],
    ['27_1106', 'LMPM_GRM_PORCENTAGEM', 40, 12301, { qty: 2, days: 15 }],
    // Until last night.
    ['27_1107', 'ITEM_PORCENTAGEM', 50, 12501, { days: -1 }],
  ],
  mightLike: [
    ['5_3101', 'GRM_PORCENTAGEM', 25, 12203, { days: 9 }],
    ['5_3102', 'ITEM_PORCENTAGEM', 20, 11903],
    ['5_3103', 'MARCA_PORCENTAGEM', 30, 12100, { brand: 'Pelumia', days: 5 }],
  ],
};

const LARGEST_GROUP = 12;

function toOffer(section: Section, [code, type, percent, category, rest = {}]: Row): Offer {
  const { brand, qty, days = 7 } = rest;
  const all = bestSellers(category, brand);
  const covered = type.includes('ITEM') ? all.slice(0, 1) : all.slice(0, LARGEST_GROUP);
  const path = covered[0]?.path ?? [];
  return {
    section,
    code,
    type,
    percent,
    qty,
    days: days ?? undefined,
    category: path.find(({ id }) => id === category)?.label ?? '',
    brands: [...new Set(covered.map(product => product.brand))],
    products: covered,
    skus: new Set(covered.map(({ sku }) => sku)),
  };
}

export const offers: Offer[] = (Object.keys(table) as Section[]).flatMap(section =>
  table[section].map(row => toOffer(section, row)),
);

const sunscreen = bestSellers(12202)[0];
const nappies = bestSellers(123011)[0];
const vitamin = bestSellers(124011)[0];
const only = (product?: CatalogueProduct) => ({ product, skus: new Set(product && [product.sku]) });
const ownRules = ['Um uso por CPF.', 'Não vale para produtos de lojas parceiras.'];
const productRules = ['Válido para até 3 unidades.', 'O desconto aparece na cesta.'];

export const walletCoupons: WalletCoupon[] = [
  {
    code: 'APP15',
    type: 1,
    percent: 15,
    description: 'Um presente para a sua próxima compra pelo aplicativo.',
    rules: ownRules,
    isOnlyApp: true,
    days: 12,
    skus: new Set(),
  },
  {
    code: 'CASA30',
    type: 0,
    cents: 3000,
    minimumCents: 15_000,
    description: 'Para abastecer a farmacinha de casa.',
    rules: ownRules,
    isOnlyApp: false,
    days: 25,
    skus: new Set(),
  },
  {
    code: 'CLUBE12',
    type: 1,
    percent: 12,
    description: 'Para quem faz parte do clube.',
    rules: ownRules,
    isOnlyApp: false,
    days: 20,
    skus: new Set(),
    isClub: true,
  },
  {
    code: 'SOL25',
    type: 3,
    percent: 25,
    description: sunscreen?.name ?? '',
    rules: productRules,
    isOnlyApp: false,
    days: 6,
    ...only(sunscreen),
  },
  {
    code: 'BEBE10',
    type: 2,
    cents: 1000,
    description: nappies?.name ?? '',
    rules: productRules,
    isOnlyApp: true,
    days: 18,
    ...only(nappies),
  },
  {
    code: 'VITAMINA20',
    type: 3,
    percent: 20,
    description: vitamin?.name ?? '',
    rules: productRules,
    isOnlyApp: false,
    days: 30,
    ...only(vitamin),
    isSecret: true,
  },
];

const deals = new Map([...offers, ...walletCoupons].map((deal): [string, Deal] => [deal.code, deal]));

/** What one unit costs with these offers and coupons, if any of them holds for it. */
export function pricesWith(codes: readonly string[], sku: number, qty: number, listCents: number): number[] {
  return codes.flatMap(code => {
    const deal = deals.get(code);
    if (!deal?.skus.has(sku) || qty < (deal.qty ?? 1)) return [];
    return Math.max(Math.round(listCents * (1 - (deal.percent ?? 0) / 100)) - (deal.cents ?? 0), 0);
  });
}

/** The price of several units that these offers give, for the fewest of them. */
export function kitWith(codes: readonly string[], sku: number, listCents: number) {
  const sizes = codes.flatMap(code => {
    const deal = deals.get(code);
    return deal?.qty && deal.skus.has(sku) ? deal.qty : [];
  });
  const qty = Math.min(...sizes);
  return sizes.length > 0 ? { qty, cents: Math.min(...pricesWith(codes, sku, qty, listCents)) } : undefined;
}

/** The products of an offer. */
export function isOffered(code: string): (product: CatalogueProduct) => boolean {
  const deal = deals.get(code);
  return deal ? ({ sku }) => deal.skus.has(sku) : selectionOf('offer', code);
}
