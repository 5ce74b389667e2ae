import type { BenefitAccount, BenefitCard } from './data/benefits.ts';
import { type CatalogueProduct, priceIn } from './data/products.ts';
import type { Region } from './data/regions.ts';
import type { State } from './state.ts';
import { issueToken, tokenSubject } from './tokens.ts';

const SESSION_TIME = 30 * 86_400_000;

export const findActiveCard = ({ cards, activeCode }: BenefitAccount): BenefitCard | undefined =>
  cards.find(({ cardCode }) => cardCode === activeCode);

/** A benefit session is for the card that is active when it begins. */
export const beginBenefitSession = (customer: number, { activeCode = 0 }: BenefitAccount): string =>
  issueToken('benefit', `${customer} ${activeCode}`, SESSION_TIME);

/** The account of a session, and its card for as long as that is the active one. */
export function findBenefitSession(token: string | null | undefined, state: State) {
  const [customer, code] = (token && tokenSubject('benefit', token)?.split(' ')) || [];
  const account = state.benefits.get(Number(customer));
  const card = account && findActiveCard(account);
  return { account, card: card?.cardCode === Number(code) ? card : undefined };
}

function percentOff({ substance, name, codTarja }: CatalogueProduct, { rules }: BenefitCard): number {
  if (!substance) return rules.DI;
  const hasStripe = codTarja > 1;
  if (name.includes('Genérico')) return hasStripe ? rules.TG : rules.NG;
  return hasStripe ? rules.TM : rules.NT;
}

/** What a product costs with a card; nothing when the card doesn't lower its price. */
export function priceWithCard(
  product: CatalogueProduct,
  region: Region,
  card: BenefitCard | undefined,
): number | undefined {
  const percent = card && product.hasBenefit ? percentOff(product, card) : 0;
  return percent > 0 ? Math.round(priceIn(product.cents, region) * (1 - percent / 100)) : undefined;
}
