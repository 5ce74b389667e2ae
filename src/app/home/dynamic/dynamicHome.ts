/**
 * The kinds of sections that the home page's content can name, in the order of a page that nobody has laid out otherwise.
 */
export const IDynamicHomeContent = {
  STORIES: 'STORIES',
  ORDER_TRACKER: 'ORDER_TRACKER',
  BANNER_HERO: 'BANNER_HERO',
  FREQUENTLY_BUY_CAROUSEL: 'FREQUENTLY_BUY_CAROUSEL',
  BANNER_FLASH: 'BANNER_FLASH',
  CATEGORIES: 'CATEGORIES',
  DISCOUNT_COMBOS: 'DISCOUNT_COMBOS',
  ZIVO: 'ZIVO',
  BANNER_TOP: 'BANNER_TOP',
  BANNER_SCHEDULE: 'BANNER_SCHEDULE',
  ZOLT: 'ZOLT',
  CARROUSEL_PRODUCTS: 'CARROUSEL_PRODUCTS',
  ADHERENCE_CARD: 'ADHERENCE_CARD',
  BUY_PBM: 'BUY_PBM',
  BUY_MY_BENNEFITS: 'BUY_MY_BENNEFITS',
  BANNER_FOOTER: 'BANNER_FOOTER',
  LGPD: 'LGPD',
} as const;

/** Which card of the home page a tap came from. */
export enum CLICK_ORIGIN {
  ZIVO_CARD = 0,
  YOUR_HEALTH_CARD = 1,
}

export type SectionType = keyof typeof IDynamicHomeContent;

/** Content that comes from outside may name sections that this version doesn't know; they draw nothing. */
export interface HomeSection {
  id: string;
  type: string;
}

/** The sections of a home page that nobody has laid out otherwise. */
export const contentList = Object.values(IDynamicHomeContent);

export const dynamicHome = (keys: readonly string[]): HomeSection[] =>
  keys.map((type, position) => ({ id: String(position + 1), type }));

/** These find out whether they show; at the top of the page, the others come in below them. */
const undecided = ['STORIES', 'ORDER_TRACKER'];

export function topOf(sections: readonly HomeSection[]): readonly HomeSection[] {
  const end = sections.findIndex(({ type }) => !undecided.includes(type));
  return end < 0 ? sections : sections.slice(0, end);
}
