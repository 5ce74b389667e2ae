/*
 * Narrows products by the chosen filter values and counts what each further choice would find. A
 * client's filters become a `Selection` through `readSelection`, which both `applySelection` and
 * `countFacets` then test with `passes`. The `facets` table drives it all: each entry says which
 * values a product has, and the ids it gives are the ones a selection is matched against.
 */
import { brandId } from '../data/brands.ts';
import { type CatalogueProduct, priceIn } from '../data/products.ts';
import type { Region } from '../data/regions.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import type { Filter, FilterInput } from '../schema.generated.ts';

interface Facet {
  id: string;
  label: string;
  valuesOf(product: CatalogueProduct, region: Region): { id: string; label: string }[];
  inOrderOfId?: boolean;
}

/**
 * Upper bounds in reais, in rising order, since `priceStep` takes the first that fits.
 */
const priceSteps = [10, 25, 50, 100];

/**
 * A bound belongs to the lower step: 25.00 gives index 1, so id 9002 and "R$ 10 a R$ 25", while
 * 25.01 gives 9003. The 9005 for prices above the last bound follows from there being four steps,
 * so it changes with their number.
 */
function priceStep({ cents }: CatalogueProduct, region: Region) {
  const reais = priceIn(cents, region) / 100;
  const index = priceSteps.findIndex(step => reais <= step);
  if (index === 0) return { id: '9001', label: `Até R$ ${priceSteps[0]}` };
  if (index < 0) return { id: '9005', label: `Mais de R$ ${priceSteps.at(-1)}` };
  return { id: `900${index + 1}`, label: `R$ ${priceSteps[index - 1]} a R$ ${priceSteps[index]}` };
}

const facets: Facet[] = [
  { id: '1', label: 'Marca', valuesOf: ({ brand }) => [{ id: brandId(brand), label: brand }] },
  { id: '2', label: 'Categoria', valuesOf: ({ path }) => [{ id: String(path[2].id), label: path[2].label }] },
  {
    id: '3',
    label: 'Preço',
    valuesOf: (product, region) => [priceStep(product, region)],
    inOrderOfId: true,
  },
  {
    id: '4',
    label: 'Ofertas',
    // A product can have several of these values or none, so the counts of this facet need not add
    // up to the number of products.
    valuesOf: ({ cents, listCents, bulk, programme }) => [
      ...(cents < listCents ? [{ id: '9101', label: 'Com desconto' }] : []),
      ...(bulk ? [{ id: '9102', label: 'Leve mais, pague menos' }] : []),
      ...(programme ? [{ id: '9103', label: 'Desconto do laboratório' }] : []),
    ],
  },
  {
    id: '5',
    label: 'Vendido por',
    valuesOf: ({ sellerId }) => [
      sellerId === OWN_SELLER
        ? { id: '9201', label: 'Nossas lojas' }
        : { id: '9202', label: 'Lojas parceiras' },
    ],
  },
];

type Selection = Map<string, Set<string>>;

/**
 * A value counts as chosen unless `applied` is exactly false, so leaving it out chooses it.
 */
export function readSelection(filters: FilterInput[] | null | undefined): Selection {
  const chosen = (filters ?? []).map(({ id, values }): [string, Set<string>] => [
    id,
    new Set(values.filter(value => value.applied !== false).map(value => value.id)),
  ]);
  // A group without chosen values must go, as an empty set would match no product at all.
  return new Map(chosen.filter(([, values]) => values.size > 0));
}

/** Within a facet any chosen value will do; each facet narrows the others. */
function passes(product: CatalogueProduct, region: Region, selection: Selection, except?: Facet): boolean {
  return facets.every(facet => {
    const chosen = selection.get(facet.id);
    return !chosen || facet === except || facet.valuesOf(product, region).some(({ id }) => chosen.has(id));
  });
}

export const applySelection = (products: CatalogueProduct[], region: Region, selection: Selection) =>
  products.filter(product => passes(product, region, selection));

/** What can still be chosen, most products first, prices from the lowest; a chosen value stays even when it finds nothing. */
export function countFacets(products: CatalogueProduct[], region: Region, selection: Selection): Filter[] {
  return facets
    .map(facet => {
      const values = new Map<string, { id: string; label: string; count: number; applied: boolean }>();
      for (const product of products) {
        // The facet's own choice is left out here: with one brand chosen, the others still show
        // how many products they would add.
        const counts = passes(product, region, selection, facet);
        for (const { id, label } of facet.valuesOf(product, region)) {
          const value = values.get(id) ?? {
            id,
            label,
            count: 0,
            applied: selection.get(facet.id)?.has(id) ?? false,
          };
          // A product that fails still registers its values, at 0, so that an applied value can be
          // kept below. That is why `products` has to be the list before `applySelection`.
          if (counts) value.count += 1;
          values.set(id, value);
        }
      }
      const offered = [...values.values()].filter(({ count, applied }) => count > 0 || applied);
      return {
        id: facet.id,
        label: facet.label,
        values: offered.sort((one, other) =>
          facet.inOrderOfId ? Number(one.id) - Number(other.id) : other.count - one.count,
        ),
      };
    })
    .filter(({ values }) => values.length > 0);
}
