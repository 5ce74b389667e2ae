import type { Brand } from './state.ts';

/** The address under which a page opens in the brand's app. */
export const appLink = (brand: Brand, page: string): string => `https://app.${brand}.example/${page}`;
