import type { BenefitAccount, BenefitCard } from '../data/benefits.ts';
import type { ProgrammeDiscount } from '../programmeDiscounts.ts';
import type { State } from '../state.ts';

/** What every resolver gets besides its arguments. */
export interface Context {
  state: State;
  /** Where the request came to, for addresses in the answer. */
  origin: string;
  /** The shopping session, in which the app may ask without saying where it is. */
  sessionId?: string;
  /** What the session's customer has activated, offers and coupons. */
  activatedOffers?: readonly string[];
  /** What the request's benefit session stands for. */
  benefitAccount?: BenefitAccount;
  /** The card whose prices the customer gets. */
  benefitCard?: BenefitCard;
  /** The laboratory's discount that the request names. */
  programme?: ProgrammeDiscount;
}

/** One function for each field of a root type. */
export type Resolvers<Root> = {
  [Field in keyof Root]-?: (args: never, context: Context) => Root[Field] | Promise<Root[Field]>;
};
