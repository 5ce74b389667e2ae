import { query } from '~/app/core/graphql';
import type { TradeSlotFragment } from '~/app/data/graphql/operations.generated';

/** A place that the ad server fills. */
export type TradeSlot = TradeSlotFragment;

/** The placements, by the names under which the back end knows them. */
export const TradeSlotName = {
  SPONSORED_PRODUCT_LIST: 'produto_patrocinado',
  SPONSORED_PRODUCT_CATEGORY_LIST: 'produto_patrocinado_categoria',
  SPONSORED_PRODUCT_AUTOCOMPLETE: 'produto_patrocinado_autocomplete',
  SPONSORED_PRODUCT_PDP: 'produto_patrocinado_pdp',
  SEARCH: 'search',
  STORY: 'story',
  HERO: 'hero',
  BUY: 'compra',
  BUY_TOP: 'compra_top',
  BUY_FOOTER: 'compra_footer',
  FLASH_OFFER: 'oferta_relampago',
  MENU: 'menu',
  CATEGORY: 'category',
  COLLECTION: 'collection',
  FEATURED_BRAND: 'destaque_marca',
  PAGE_FEATURED_BRAND: 'featured_brand',
  HOME: 'home',
  PAGE: 'page',
  PLATFORM_APP: 'App',
} as const;

export enum TradePosition {
  SQA = 'sqa',
}

interface SlotSearch {
  name?: string;
  platforms?: string[];
  categoryId?: string | number;
  campaignId?: string | number;
}

export async function findSlots(search: SlotSearch, fetchPolicy?: 'network-only'): Promise<TradeSlot[]> {
  const platforms = [TradeSlotName.PLATFORM_APP];
  const answer = await query('list-trade-slot', { platforms, ...search }, { fetchPolicy });
  return answer.error ? [] : [...(answer.data.tradeSlots ?? [])];
}

/** What the ads of a slot are chosen by, from the slot's own record. */
export const formatTargets = ({ targets }: Pick<TradeSlot, 'targets'>): Record<string, string> =>
  Object.fromEntries((targets ?? []).map(({ name, value }) => [name ?? '', value ?? '']));

/** The native template that a slot's ads are made with. */
export const templateOf = ({ type, format }: Pick<TradeSlot, 'type' | 'format'>) => type ?? format ?? '';
