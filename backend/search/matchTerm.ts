/*
 * Finds products by the beginnings of words. An index of normalized words is built once, when the
 * module loads, and `matchTerm` puts the term through the same `normalize`, so accents, case and
 * signs make no difference.
 */
import { type CatalogueProduct, products } from '../data/products.ts';

/** Lower case, without accents and signs. */
export const normalize = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9,.]+/g, ' ')
    .trim();

/** What people say instead. */
const otherWords: Record<string, string> = {
  'Dor e febre': 'dor de cabeça cefaleia remédio',
  'Gripe, tosse e alergia': 'resfriado nariz entupido rinite remédio',
  'Estômago e intestino': 'azia enjoo prisão de ventre diarreia remédio',
  'Creme dental': 'pasta de dente',
  Medição: 'aparelho febre pressão',
  Fraldas: 'bebê',
  Whey: 'proteína',
};

interface Entry {
  product: CatalogueProduct;
  name: string;
  words: string[];
}

const index: Entry[] = products.map(product => {
  const { name, brand, substance = '', path, ean, sku } = product;
  const labels = path.map(({ label }) => label);
  // Looked up by the label as written, before normalizing, so the keys above must match the
  // catalogue's labels exactly.
  const more = labels.map(label => otherWords[label] ?? '');
  const text = [name, brand, substance, ...labels, ...more, ean, sku].join(' ');
  return { product, name: normalize(name), words: normalize(text).split(' ') };
});

/** Products in which every word of the term begins a word, the closest first. */
export function matchTerm(term: string): CatalogueProduct[] {
  const wanted = normalize(term);
  // An empty term splits into one empty string, which begins every word and would match
  // everything.
  const words = wanted.split(' ').filter(Boolean);
  if (words.length === 0) return [];
  const closeness = ({ name }: Entry) => (name.startsWith(wanted) ? 2 : name.includes(wanted) ? 1 : 0);
  // Word order doesn't matter for matching, only for closeness. Equally close products keep their
  // catalogue order, since the sort is stable.
  return index
    .filter(entry => words.every(word => entry.words.some(other => other.startsWith(word))))
    .sort((one, other) => closeness(other) - closeness(one))
    .map(({ product }) => product);
}
