/** Coupons that customers type. What they save is a share of the cart, an amount, or the freight. */
export interface Coupon {
  id: string;
  percent?: number;
  cents?: number;
  freeShipping?: true;
  /** Smallest cart that it holds for */
  minimumCents?: number;
  isExpired?: true;
  /** For members of the club alone */
  isClub?: true;
}

export const coupons: Coupon[] = [
  { id: 'BEMVINDO10', percent: 10 },
  { id: 'MENOS20', cents: 2000, minimumCents: 10_000 },
  { id: 'FRETEGRATIS', freeShipping: true },
  { id: 'APP15', percent: 15 },
  { id: 'CLUBE12', percent: 12, isClub: true },
  { id: 'CASA30', cents: 3000, minimumCents: 15_000 },
  { id: 'NATAL2020', percent: 30, isExpired: true },
];

export const findCoupon = (id: string) => coupons.find(coupon => coupon.id === id.trim().toUpperCase());
