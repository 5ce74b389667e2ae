import { chance } from './chance.ts';
import { type CatalogueProduct, products } from './products.ts';

interface Campaign extends Selection {
  /** Of the campaign's own page */
  address?: string;
}

interface Selection {
  id: number;
  title: string;
  /** Of any level */
  categories: number[];
  /** Holds only what is on offer */
  onOffer?: true;
}

export interface Collection extends Selection {
  /** Units of the collection that earn the discount, in per cent */
  deal?: { quantity: number; discount: number };
}

/** Banners lead to these. */
export const campaigns: Campaign[] = [
  {
    id: 501,
    title: 'Semana da imunidade: vitaminas com até 40% de desconto',
    categories: [12400],
    address: '/campanhas/imunidade',
  },
  {
    id: 502,
    title: 'Sol sem susto: protetores para toda a família',
    categories: [12202],
    address: '/campanhas/verao',
  },
  { id: 503, title: 'Gripe longe de casa', categories: [11902] },
  { id: 504, title: 'Tudo para o bebê chegar', categories: [12300], address: '/campanhas/bebe' },
  { id: 505, title: 'Cabelos de festa o ano todo', categories: [12101] },
  { id: 506, title: 'Ofertas do mês em medicamentos', categories: [7967], onOffer: true },
];

export const collections: Collection[] = [
  { id: 701, title: 'Escolha 3 de higiene bucal', categories: [12102], deal: { quantity: 3, discount: 30 } },
  { id: 702, title: 'Escolha 4 para o banho', categories: [12103], deal: { quantity: 4, discount: 25 } },
  { id: 703, title: 'Escolha 2 para o bebê', categories: [12300], deal: { quantity: 2, discount: 20 } },
  { id: 710, title: 'Seleção pele bem cuidada', categories: [12201, 12203] },
  { id: 711, title: 'Primeiros socorros em casa', categories: [12501] },
];

/** Products of a combo, which earn a discount (in per cent) from a number of units on. */
export const combos = [
  { id: 801, title: 'Combo cabelo perfeito', category: 12101, quantity: 4, discount: 20 },
  { id: 802, title: 'Combo sorriso em dia', category: 12102, quantity: 3, discount: 15 },
  { id: 803, title: 'Combo imunidade', category: 124011, quantity: 3, discount: 25 },
].map(({ category, ...combo }) => ({
  ...combo,
  skus: products
    .filter(product => isInCategory(product, category) && product.stocked === 'everywhere')
    .slice(0, 30)
    .map(({ sku }) => sku),
}));

export function isInCategory({ path }: CatalogueProduct, category: number): boolean {
  return path.some(({ id }) => id === category);
}

export const isInSelection = (product: CatalogueProduct, { categories, onOffer }: Selection) =>
  categories.some(category => isInCategory(product, category)) &&
  (!onOffer || product.cents < product.listCents);

/** The products of a campaign, an offer or the like; where none is known by the id, always the same few. */
export function selectionOf(kind: string, id: string | number): (product: CatalogueProduct) => boolean {
  const campaign = kind === 'campaign' && campaigns.find(known => known.id === Number(id));
  return campaign ? product => isInSelection(product, campaign) : ({ sku }) => chance(kind, id, sku) < 0.06;
}
