import type { Customer } from '../data/customers.ts';
import { type WalletCoupon as Coupon, type Offer, offers, walletCoupons } from '../data/offers.ts';
import { priceIn } from '../data/products.ts';
import { businessError, serviceError } from '../errors.ts';
import { toPercentage, toPrice } from '../money.ts';
import type {
  ActivateCouponResult,
  ActivatedZivo,
  AssociateCouponResult,
  ListCouponsResult,
  MutationActivateZivoArgs,
  MutationAssociateCouponArgs,
  MutationCleanZivoCacheArgs,
  MutationNewActivateCouponArgs,
  MutationSubscribeProductArgs,
  QueryListCouponsArgs,
  QueryZivoSectionsArgs,
  SubscribeProductResult,
  WalletCoupon,
  Zivo,
  ZivoSection,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { clubOf } from './club.ts';
import { customerOf, requireCustomer } from './customerOf.ts';
import { regionOf } from './regionOf.ts';
import { pictureOf } from './toProduct.ts';

const DAY = 86_400_000;
/** Days change with the clocks of São Paulo. */
const CLOCK = -3 * 3_600_000;

/** The day in so many days, as "31/01/2027" */
export function toDate(days: number): string {
  const [year, month, day] = new Date(Date.now() + CLOCK + days * DAY).toISOString().slice(0, 10).split('-');
  return `${day}/${month}/${year}`;
}

const sections = {
  forYou: { title: 'Ofertas personalizadas', type: 'OFERTAS_PERSONALIZADAS', id: 28 },
  highlighted: { title: 'Em destaque', type: 'EM_DESTAQUE', id: 27 },
  mightLike: { title: 'O que você pode gostar', type: 'O_QUE_VOCE_PODE_GOSTAR', id: 29 },
} as const;

function toZivo(offer: Offer, activated: readonly string[], context: Context): Zivo {
  const [first] = offer.products;
  const isOne = offer.type.includes('ITEM');
  const isBulk = offer.type.startsWith('LMPM');
  const listCents = priceIn(first?.listCents ?? 0, regionOf(null, context));
  const cents = Math.round(listCents * (1 - offer.percent / 100));
  const saving = { value: offer.percent, label: `${offer.percent}%` };
  return {
    code: offer.code,
    type: offer.type,
    typeDescription: isBulk ? 'Leve mais e pague menos' : 'Desconto',
    sectionId: sections[offer.section].id,
    title: `${offer.percent}% de desconto`,
    description: isOne ? first?.name : offer.category,
    productName: isOne ? first?.name : null,
    categoryName: offer.category,
    brands: offer.brands,
    product: first && { name: isOne ? first.name : offer.category, imgUrl: pictureOf(first, context) },
    qtyProducts: offer.products.length,
    images: offer.products.slice(0, 5).map(product => pictureOf(product, context)),
    endDate: offer.days === undefined ? null : toDate(offer.days),
    isActivated: activated.includes(offer.code),
    savingPercentage: saving,
    lmpm: isBulk ? { qty: offer.qty ?? 1, price: toPrice(cents), savingPercentage: saving } : null,
  };
}

/** Suggestions need the customer's consent. Those who have bought nothing yet get no offers of their own. */
function zivoSections({ token, useCache }: QueryZivoSectionsArgs, context: Context): ZivoSection[] {
  const customer = customerOf({ token }, context);
  if (customer?.hasNoOffers) return [];
  const current = customer?.consents?.site_app_farmacia === 'S';
  const agreement = (useCache && customer?.offersMadeFor) || { isAllowed: current };
  if (customer) customer.offersMadeFor = agreement;
  const shown = Object.entries(sections).filter(([name]) => customer || name !== 'forYou');
  return shown.map(([name, { title, type }]) => {
    const isLocked = name === 'mightLike' && !agreement.isAllowed;
    const held = isLocked ? [] : offers.filter(({ section }) => section === name);
    return {
      title,
      type,
      agreement: agreement.isAllowed,
      zivoList: held.map(offer => toZivo(offer, customer?.activatedOffers ?? [], context)),
    };
  });
}

function activate({ activatedOffers }: Customer, code: string): void {
  if (!activatedOffers.includes(code)) activatedOffers.push(code);
}

function activateZivo({ zivoCode, token }: MutationActivateZivoArgs, context: Context): ActivatedZivo {
  const customer = requireCustomer({ token }, context);
  const days = offers.find(({ code }) => code === zivoCode)?.days ?? 0;
  if (days < 0) throw serviceError('Esta oferta já acabou.');
  activate(customer, zivoCode);
  return { code: zivoCode };
}

/** An order has had it. */
export function spendCoupon(customer: Customer, code: string): void {
  customer.activatedOffers = customer.activatedOffers.filter(other => other !== code);
  customer.usedCoupons = [...(customer.usedCoupons ?? []), code];
}

function cleanZivoCache({ token }: MutationCleanZivoCacheArgs, context: Context): boolean {
  const customer = customerOf({ token }, context);
  if (customer) customer.offersMadeFor = undefined;
  return true;
}

function toWalletCoupon(coupon: Coupon, activated: readonly string[]): WalletCoupon {
  const { type, percent, cents = 0, minimumCents } = coupon;
  const isAmount = type === 0 || type === 2;
  return {
    cds: coupon.code,
    type,
    savingPercentage: isAmount ? null : toPercentage(100 - (percent ?? 0), 100),
    savingPrice: isAmount
      ? { priceValue: toPrice(cents), minPrice: minimumCents ? toPrice(minimumCents) : null }
      : null,
    endDate: toDate(coupon.days),
    description: coupon.description,
    rules: coupon.rules,
    isActivated: activated.includes(coupon.code),
    isOnlyApp: coupon.isOnlyApp,
    itemLevel: coupon.product ? { cdProduto: String(coupon.product.sku) } : null,
    dsFator: coupon.isClub ? 'C' : null,
  };
}

/** What the customer may have: the club's are for members, and each is for one purchase. */
const couponsFor = (customer: Customer) =>
  walletCoupons.filter(
    ({ code, isClub }) => (!isClub || clubOf(customer)) && !customer.usedCoupons?.includes(code),
  );

/** Those in force first. */
function couponsOf(customer: Customer): WalletCoupon[] {
  const { activatedOffers, hasNoOffers } = customer;
  const isHeld = ({ code, isSecret }: Coupon) => activatedOffers.includes(code) || !(isSecret || hasNoOffers);
  const held = couponsFor(customer)
    .filter(isHeld)
    .map(coupon => toWalletCoupon(coupon, activatedOffers));
  return held.sort((a, b) => Number(b.isActivated) - Number(a.isActivated));
}

function listCoupons({ token }: QueryListCouponsArgs, context: Context): ListCouponsResult {
  return { coupons: couponsOf(requireCustomer({ token }, context)), isEnableCouponProvider: true };
}

function newActivateCoupon(
  { cds, token }: MutationNewActivateCouponArgs,
  context: Context,
): ActivateCouponResult {
  const customer = requireCustomer({ token }, context);
  if (!couponsFor(customer).some(({ code }) => code === cds))
    throw businessError('Este cupom não existe mais.');
  activate(customer, cds);
  return { coupons: couponsOf(customer) };
}

/** Codes that hold for a cart, such as BEMVINDO10, belong to no customer. */
function associateCoupon(
  { cdCoupon, token }: MutationAssociateCouponArgs,
  context: Context,
): AssociateCouponResult {
  const customer = requireCustomer({ token }, context);
  const coupon = couponsFor(customer).find(({ code }) => code === cdCoupon.trim().toUpperCase());
  if (!coupon) return { error: [{ message: 'Cupom inválido.' }] };
  activate(customer, coupon.code);
  return { active: true };
}

function subscribeProduct(
  { userToken }: MutationSubscribeProductArgs,
  context: Context,
): SubscribeProductResult {
  const customer = customerOf({ token: userToken }, context);
  return customer
    ? { result: true, message: `Avisaremos em ${customer.user.email} quando o produto chegar.` }
    : { result: false, message: 'Entre na sua conta para receber o aviso.' };
}

export const offerQueries = { zivoSections, listCoupons };
export const offerMutations = {
  activateZivo,
  associateCoupon,
  cleanZivoCache,
  newActivateCoupon,
  subscribeProduct,
};
