import { randomUUID } from 'node:crypto';
import { type CatalogueProduct, priceIn } from './data/products.ts';
import type { Region } from './data/regions.ts';
import type { State } from './state.ts';

/** The products that a customer gets at a laboratory's price, all of one programme. */
export interface ProgrammeDiscount {
  token: string;
  programmeId: number;
  skus: Set<number>;
}

/** Units that a programme pays for in one purchase. */
export const PROGRAMME_LIMIT = 6;

export function beginDiscount(programmeId: number, state: State): ProgrammeDiscount {
  const discount = { token: randomUUID(), programmeId, skus: new Set<number>() };
  state.programmeDiscounts.set(discount.token, discount);
  return discount;
}

/** What a product costs with the discount; nothing when it isn't in it. */
export function priceWithProgramme(
  { sku, programme }: CatalogueProduct,
  region: Region,
  discount: ProgrammeDiscount | undefined,
): number | undefined {
  return programme && discount?.skus.has(sku) ? priceIn(programme.cents, region) : undefined;
}
