/*
 * Answers questions about the rewards on offer: search with refinements, suggestions, details,
 * categories and gift cards. A search first narrows the rewards to those the member may see and
 * that match the term, then applies the refinements chosen by id, sorts and cuts out a page. From
 * the same lists it builds the navigation, whose links carry the chosen ids back into the next
 * search. The refinements are built once, when the module loads, and the handlers read them
 * without changing them.
 */
import { partnerCode } from '../data/loyalty/partners.ts';
import {
  findReward,
  pointsFor,
  type Reward,
  type RewardCategory,
  rewardCategories,
  rewards,
} from '../data/loyalty/rewards.ts';
import type { Route } from '../http/Route.ts';
import { toCurrent } from './bag.ts';
import { forEverybody, refuse } from './services.ts';
import { toFoundProduct, toProduct, toSku } from './toProduct.ts';

interface Refinement {
  id: number;
  label: string;
  partner?: string;
  /** The category that this one lies in */
  parent?: number;
  /**
   * Handed to some() as a bare function, so an implementation must not use "this".
   */
  holds(reward: Reward): boolean;
}

interface Dimension {
  displayName: string;
  dimensionName: string;
  multiSelect: boolean;
  refinements: Refinement[];
}

/**
 * Climbs from the category through its parents until the id matches or no parent is left, so a
 * reward in a subcategory also counts for the one above.
 */
const isIn = (category: RewardCategory | undefined, id: number): boolean =>
  category !== undefined && (category.id === id || isIn(category.parent, id));

const ranges: [label: string, from: number, to: number][] = [
  ['Até 2.500 zolt', 0, 2500],
  ['De 2.501 a 5.000 zolt', 2501, 5000],
  ['De 5.001 a 10.000 zolt', 5001, 10_000],
  ['De 10.001 a 20.000 zolt', 10_001, 20_000],
  ['De 20.001 a 50.000 zolt', 20_001, 50_000],
  ['Acima de 50.000 zolt', 50_001, Number.POSITIVE_INFINITY],
];

/**
 * In order of first appearance among the rewards. The refinement ids count up in this order, so
 * moving rewards about can give a partner another id.
 */
const partners = [...new Set(rewards.flatMap(({ skus }) => skus.map(({ partner }) => partner)))];

/**
 * The ids of all dimensions share the one parameter N, so they must not overlap.
 */
const dimensions: Dimension[] = [
  {
    displayName: 'Categoria',
    dimensionName: 'product.category',
    multiSelect: false,
    refinements: rewardCategories.map(({ id, name, parent }) => ({
      id,
      label: name,
      parent: parent?.id,
      holds: ({ category }) => isIn(category, id),
    })),
  },
  {
    displayName: 'Faixa de pontos',
    dimensionName: 'zolt.pointsPriceRange',
    multiSelect: false,
    refinements: ranges.map(([label, from, to], index) => ({
      id: 9001 + index,
      label,
      // One sku must meet both bounds by itself. A sku without points becomes -1 for the lower
      // bound and NaN for the upper, and so fits no range.
      holds: ({ skus }) =>
        skus.some(sku => (pointsFor(sku) ?? -1) >= from && (pointsFor(sku) ?? Number.NaN) <= to),
    })),
  },
  {
    displayName: 'Parceiro',
    dimensionName: 'sku.zolt_seller',
    multiSelect: true,
    refinements: partners.map((partner, index) => ({
      id: 9101 + index,
      label: partner,
      partner,
      holds: ({ skus }) => skus.some(sku => sku.partner === partner),
    })),
  },
];

/**
 * NFD splits accents from their letters so that they can be dropped: 'Pão & Cia.' becomes 'pao e
 * cia'.
 */
const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f(),.!?]/g, '')
    .replace(/&/g, 'e')
    .toLowerCase();

/** A shop's members don't see what only the other shop gives, and what is for the club needs its mark. */
function isShown({ skus, marks }: Reward, catalogue: string | null, tier: string | null): boolean {
  // The code of the other shop, whose skus don't count. With CTCatalog, a reward from partners
  // with the codes QU and CT stays, while one from QU alone goes.
  const others = { CTCatalog: 'QU', QUCatalog: 'CT' }[catalogue ?? ''];
  if (marks.has('clube') && tier !== 'CLUBE') return false;
  return skus.some(({ partner }) => partnerCode(partner) !== others);
}

/**
 * Each word may stand anywhere in the name, brand, category or parent category, even inside a
 * longer word, but all must be found. An empty term matches everything.
 */
const matches = ({ name, brand, category }: Reward, term: string) =>
  simplify(term)
    .split(/\s+/)
    .every(word =>
      simplify(`${name} ${brand} ${category.name} ${category.parent?.name ?? ''}`).includes(word),
    );

/**
 * Rewards without a price count as endless, so they come last from cheap to dear and first the
 * other way round.
 */
const priceOf = (reward: Reward) => toFoundProduct(reward).minActivePrice ?? Number.POSITIVE_INFINITY;
const byName = (one: Reward, other: Reward) => (simplify(one.name) < simplify(other.name) ? -1 : 1);

function sort(found: Reward[], orderBy: string | null): Reward[] {
  // 'sku.activePrice|1' sorts from dear to cheap, any other direction from cheap to dear. An
  // unknown field leaves the rewards in catalogue order.
  const [field, direction] = (orderBy ?? '').split('|');
  const compare = {
    'sku.activePrice': (one: Reward, other: Reward) => priceOf(one) - priceOf(other),
    'product.zolt_transformedDisplayName': byName,
  }[field ?? ''];
  if (!compare) return found;
  return [...found].sort((one, other) => compare(one, other) * (direction === '1' ? -1 : 1));
}

function search({ searchParams }: URL) {
  const read = (name: string) => searchParams.get(name);
  // URLSearchParams turns + into a space, so 'N=4100+9002' arrives as '4100 9002'. What isn't a
  // number, and 0, drop out with filter(Boolean).
  const chosen = (read('N') ?? '').split(/[ +]/).map(Number).filter(Boolean);
  const term = read('Ntt') ?? read('searchExpression') ?? '';
  const link = (ids: number[]) =>
    `?${[ids.length > 0 && `N=${ids.join('+')}`, term && `Ntt=${encodeURIComponent(term)}`].filter(Boolean).join('&')}`;

  const chosenIn = (dimension: Dimension) => dimension.refinements.filter(({ id }) => chosen.includes(id));
  // Choices within a dimension widen the result, while dimensions narrow each other: two partners
  // and one price range mean either partner, within that range.
  const passes = (reward: Reward) =>
    dimensions.every(dimension => {
      const refinements = chosenIn(dimension);
      return refinements.length === 0 || refinements.some(refinement => refinement.holds(reward));
    });
  const shown = rewards.filter(
    reward => isShown(reward, read('catalog'), read('partnerCatalogByCpf')) && matches(reward, term),
  );
  const found = sort(shown.filter(passes), read('orderBy'));

  const offset = Number(read('offset') ?? read('No') ?? 0);
  const limit = Number(read('limit') ?? read('Nrpp') ?? 12);
  const page = found.slice(offset, offset + limit);

  const Navigations = dimensions.flatMap(dimension => {
    const own = chosenIn(dimension).map(({ id }) => id);
    const isCategory = dimension.dimensionName === 'product.category';
    // Leaves out what is chosen already and what would find nothing. Categories go down one level
    // at a time: the top ones while none is chosen, then the children of the chosen one. For
    // partners the list before refinement counts too, or choosing one could hide the others.
    const refinements = dimension.refinements.filter(
      refinement =>
        !own.includes(refinement.id) &&
        (!isCategory || refinement.parent === own.at(-1)) &&
        found.concat(dimension.multiSelect ? shown : []).some(refinement.holds),
    );
    if (refinements.length === 0) return [];
    // A further partner joins those chosen, while a new category or price range takes the old
    // one's place.
    const kept = dimension.multiSelect ? chosen : chosen.filter(id => !own.includes(id));
    return {
      displayName: dimension.displayName,
      dimensionName: dimension.dimensionName,
      multiSelect: dimension.multiSelect,
      refinements: refinements.map(({ id, label, partner }) => ({
        label,
        link: link([...kept, id]),
        count: found.filter(reward => dimension.refinements.find(one => one.id === id)?.holds(reward)).length,
        ...(partner && { partnerImgUrl: `/pictures/brands/${encodeURIComponent(partner)}.svg` }),
      })),
    };
  });
  const crumbs = dimensions.flatMap(dimension =>
    chosenIn(dimension).map(({ id, label }) => ({
      label,
      dimensionName: dimension.dimensionName,
      removeActionLink: link(chosen.filter(other => other !== id)),
    })),
  );
  return {
    Products: page.map(toFoundProduct),
    Navigations,
    Breadcrumbs: { refinementCrumbs: crumbs },
    totalNumRecs: found.length,
    firstRecNum: page.length > 0 ? offset + 1 : 0,
    lastRecNum: offset + page.length,
    recsPerPage: limit,
  };
}

function suggest({ searchParams }: URL) {
  const term = searchParams.get('searchExpression') ?? '';
  const found = rewards.filter(
    reward => isShown(reward, null, searchParams.get('partnerCatalogByCpf')) && matches(reward, term),
  );
  const records = found.slice(0, Number(searchParams.get('limit') ?? 10)).map(reward => {
    const { childSkus, ...product } = toFoundProduct(reward);
    return { ...product, skuRepositoryId: childSkus?.[0]?.repositoryId ?? '' };
  });
  return { resultsList: { records, totalNumRecs: found.length } };
}

const toCategory = ({ id, name, picture }: RewardCategory): object => ({
  repositoryId: String(id),
  displayName: name,
  active: true,
  dimensionId: id,
  searchLink: `?N=${id}`,
  ImageUrl: id === 4100 ? null : `/loyalty/pictures/categories/${picture}.svg`,
  childCategories: rewardCategories.filter(({ parent }) => parent?.id === id).map(toCategory),
});

/** Each partner has a tree of its own and a category for its gift cards. */
function findCategory(root: string) {
  // 'ct-categories' asks for the whole tree and 'ct-gift-cards' for category 3100. Any other root
  // is taken as a category id.
  const [, kind] = /^(?:[a-z]{2,3}|app)-(categories|gift-cards)$/.exec(root) ?? [];
  if (kind === 'categories') {
    const tree = rewardCategories.filter(({ parent }) => !parent).map(toCategory);
    const closed = { repositoryId: '4900', displayName: 'Natal do ano passado', active: false };
    return {
      repositoryId: root,
      displayName: 'Categorias',
      dimensionId: null,
      childCategories: [...tree, closed],
    };
  }
  const category = rewardCategories.find(({ id }) => (kind ? id === 3100 : String(id) === root));
  return category && toCategory(category);
}

export const catalogueRoutes: Route[] = forEverybody({
  'GET search': ({ url }) => search(url),
  'GET search/typehead': ({ url }) => suggest(url),

  'GET product/detail/:id': ({ state, url, parameters }) => {
    const reward = findReward(parameters.id);
    if (!reward) return refuse(404, 'ZL0404', 'Prêmio não encontrado');
    // Prices and availability follow the current settings, as they do in the bag, while the stored
    // reward stays unchanged.
    return toProduct({ ...reward, skus: reward.skus.map(sku => toCurrent(state, sku)) }, url.origin);
  },

  'GET products/categories': ({ url }) =>
    findCategory(url.searchParams.get('rootCategory') ?? '') ??
    refuse(404, 'ZL0404', 'Categoria não encontrada'),

  'GET products': ({ url: { searchParams, origin } }) => {
    const found = rewards.filter(({ category }) => isIn(category, 3100));
    const offset = Number(searchParams.get('offset') ?? 0);
    const limit = Number(searchParams.get('limit') ?? 10);
    const items = found.slice(offset, offset + limit).map(reward => ({
      id: reward.id,
      displayName: reward.name,
      brand: reward.brand,
      childSKUs: reward.skus.map(sku => toSku(reward, sku, origin)),
    }));
    return { items, totalResults: found.length, offset, limit };
  },
});
