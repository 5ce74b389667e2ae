import type { TradeSlot } from '../schema.generated.ts';

/** Ids of the ad server's templates, which say what fields an ad has. */
export const templates = {
  sponsoredProduct: '12001',
  banner: '12002',
  storyCover: '12003',
  featuredBrand: '12004',
  combo: '12005',
  storyPage: '12006',
};

type Size = `${number}x${number}`;

/** Placements of the ad server: name, number of slots, size, template. */
const placements: [name: string, count: number, size: Size, template: string][] = [
  ['produto_patrocinado', 2, '160x300', templates.sponsoredProduct],
  ['produto_patrocinado_autocomplete', 2, '320x80', templates.sponsoredProduct],
  ['produto_patrocinado_pdp', 4, '160x300', templates.sponsoredProduct],
  ['search', 1, '328x100', templates.banner],
  ['story', 5, '64x64', templates.storyCover],
  ['hero', 4, '300x200', templates.banner],
  ['compra_top', 1, '328x100', templates.banner],
  ['compra_footer', 1, '328x100', templates.banner],
  ['oferta_relampago', 1, '328x176', templates.banner],
  ['hotpage_2', 2, '328x143', templates.banner],
  ['hotpage_3', 3, '244x366', templates.banner],
  ['menu', 1, '328x100', templates.banner],
  ['collection', 1, '328x100', templates.banner],
];

/** Placements that belong to a category. Only the large ones have banners. */
const categoryPlacements: typeof placements = [
  ['produto-patrocinado', 2, '160x300', templates.sponsoredProduct],
  ['category', 2, '328x100', templates.banner],
  ['destaque_marca', 4, '96x96', templates.featuredBrand],
];

function slotsOf([name, count, size, template]: (typeof placements)[number], folder = ''): TradeSlot[] {
  return Array.from({ length: count }, (_, index) => ({
    id: `${folder}${name}-${index + 1}`,
    name: `${name}_${index + 1}`,
    slot: `/4000/app/${folder}${name}/${index + 1}`,
    type: template,
    format: template,
    sizes: [size],
    pages: name === 'story' ? [templates.storyCover, templates.storyPage] : [],
    position: null,
    targets: [],
    order: index + 1,
  }));
}

const comboSlots: TradeSlot[] = [701, 702, 703].map((collection, index) => ({
  id: `sqa-${index + 1}`,
  name: `sqa_${index + 1}`,
  slot: `/4000/app/sqa/${index + 1}`,
  type: templates.combo,
  format: templates.combo,
  sizes: ['328x176'],
  pages: [],
  position: 'sqa',
  targets: [{ name: 'colecao', value: String(collection) }],
  order: index + 1,
}));

/** A placement's slots by its name, or all that stand on a category's page. */
export function findTradeSlots(
  name: string | null | undefined,
  categoryId: string | null | undefined,
): TradeSlot[] {
  if (categoryId) {
    const isLarge = categoryId.length < 5;
    return categoryPlacements
      .filter(([placement]) => (!name || placement === name) && (isLarge || placement !== 'category'))
      .flatMap(placement => slotsOf(placement, `categoria-${categoryId}/`));
  }
  if (name === 'home') return comboSlots;
  return placements.filter(([placement]) => placement === name).flatMap(placement => slotsOf(placement));
}
