import type { TradeSlot } from '../schema.generated.ts';

type Size = `${number}x${number}`;

/** Placements of the ad server: name, number of slots, size, template. */
const placements: [name: string, count: number, size: Size, template: string][] = [
  ['produto_patrocinado', 2, '160x300', '12001'],
  ['produto_patrocinado_autocomplete', 2, '320x80', '12001'],
  ['produto_patrocinado_pdp', 4, '160x300', '12001'],
  ['search', 1, '328x100', '12002'],
  ['story', 5, '64x64', '12003'],
  ['hero', 4, '328x176', '12002'],
  ['compra_top', 1, '328x100', '12002'],
  ['compra_footer', 1, '328x100', '12002'],
  ['oferta_relampago', 1, '328x176', '12002'],
  ['menu', 1, '328x100', '12002'],
  ['collection', 1, '328x100', '12002'],
];

/** Placements that belong to a category. */
const categoryPlacements: typeof placements = [
  ['produto-patrocinado', 2, '160x300', '12001'],
  ['category', 2, '328x100', '12002'],
  ['destaque_marca', 4, '96x96', '12004'],
];

function slotsOf([name, count, size, template]: (typeof placements)[number], folder = ''): TradeSlot[] {
  return Array.from({ length: count }, (_, index) => ({
    id: `${folder}${name}-${index + 1}`,
    name: `${name}_${index + 1}`,
    slot: `/4000/app/${folder}${name}/${index + 1}`,
    type: template,
    format: template,
    sizes: [size],
    pages: name === 'story' ? [template, template] : [],
    position: null,
    targets: [],
    order: index + 1,
  }));
}

const comboSlots: TradeSlot[] = [701, 702, 703].map((collection, index) => ({
  id: `sqa-${index + 1}`,
  name: `sqa_${index + 1}`,
  slot: `/4000/app/sqa/${index + 1}`,
  type: '12005',
  format: '12005',
  sizes: ['240x280'],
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
    return categoryPlacements
      .filter(([placement]) => !name || placement === name)
      .flatMap(placement => slotsOf(placement, `categoria-${categoryId}/`));
  }
  if (name === 'home') return comboSlots;
  return placements.filter(([placement]) => placement === name).flatMap(placement => slotsOf(placement));
}
