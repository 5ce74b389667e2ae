import { splitPrice } from '@zq-bc/ports';

interface Price {
  value?: number | null;
  label?: string | null;
}

/** The price as a number; 0 where there is none. */
export const toNumber = (price?: Price | null): number =>
  price?.value ?? Number(splitPrice(price?.label ?? '').join('.'));
