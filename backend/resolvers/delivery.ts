import { chance } from '../data/chance.ts';
import { type City, findCity } from '../data/places.ts';
import { findProduct, priceIn, stockIn } from '../data/products.ts';
import type { Region } from '../data/regions.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import { groupBy } from '../groupBy.ts';
import { toCents, toPrice } from '../money.ts';
import type {
  DeliveryOption,
  FastDeliveryDisabled,
  ProductAvailability,
  QueryCheckProductsAvailabilityArgs,
  QueryListShippingArgs,
  Shipping,
  SimpleProductInput,
} from '../schema.generated.ts';
import { deliversRareProducts, regionOfZipCode } from './addresses.ts';
import type { Context } from './Context.ts';
import { RARE_PRODUCTS } from './cart.ts';
import { customerOf } from './customerOf.ts';
import { regionOf } from './regionOf.ts';

const MAX_GRAMS = 8000;
const CLUB = 'PRIME_101';
const CLUB_MINIMUM = 5000;
const CARE = 'BENVIRACARE';
const FREE_FROM = 19_900;
/** Nothing is delivered there. */
const farStates = ['AC', 'AP', 'RR'];

const findInput = ({ sku, skuString }: SimpleProductInput) => findProduct(sku ?? skuString);

function worthOf(products: SimpleProductInput[], region: Region): number {
  return products.reduce((sum, product) => {
    const cents = product.unitPrice
      ? toCents(product.unitPrice)
      : priceIn(findInput(product)?.cents ?? 0, region);
    return sum + cents * (product.qty ?? 1);
  }, 0);
}

/** What a courier's bag still takes of each product, when all together is too heavy. */
function checkWeight(products: SimpleProductInput[]): FastDeliveryDisabled | null {
  let room = MAX_GRAMS;
  let isTooHeavy = false;
  const productsAllowedQuantity = products.map(product => {
    const { sku = 0, grams = 1 } = findInput(product) ?? {};
    const allowedQty = Math.min(product.qty ?? 1, Math.floor(room / grams));
    isTooHeavy ||= allowedQty < (product.qty ?? 1);
    room -= allowedQty * grams;
    return { sku, allowedQty };
  });
  return isTooHeavy ? { reason: 'EXCEEDED_MAXIMUM_WEIGHT', productsAllowedQuantity } : null;
}

function nextDays(count: number): string[] {
  return Array.from({ length: count }, (_, index) =>
    new Date(Date.now() + (index + 1) * 86_400_000).toLocaleDateString('pt-BR', {
      timeZone: 'America/Sao_Paulo',
    }),
  );
}

const inDays = (days: number) => `Receba em até ${days} ${days === 1 ? 'dia útil' : 'dias úteis'}`;

function ownShippings(
  products: SimpleProductInput[],
  city: City,
  asked: QueryListShippingArgs,
  context: Context,
): Shipping[] {
  const cents = worthOf(products, regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context));
  const { isBenviraCare, basketValue } = context.benefitCard ?? {};
  // Half a per cent may be missing.
  const isCareBasket = isBenviraCare && basketValue && Math.round(cents / basketValue) >= 100;
  const isFree =
    cents >= FREE_FROM ||
    (asked.clientType === CLUB && cents >= CLUB_MINIMUM) ||
    (asked.clientType === CARE && isCareBasket);
  const days = city.state === 'SP' ? 1 : 2 + Math.floor(chance(city.name) * 4);
  const base = { sellerId: OWN_SELLER, quoteType: null };
  const standard: Shipping = {
    ...base,
    id: `${OWN_SELLER}-padrao`,
    type: 'Normal',
    title: 'Entrega padrão',
    price: toPrice(isFree ? 0 : 690 + days * 200),
    deadline: days,
    deadlineText: inDays(days),
  };
  if (city.stores === 0) return [standard];
  return [
    standard,
    {
      ...base,
      id: `${OWN_SELLER}-rapida`,
      type: 'Expressa',
      title: 'Entrega por motoboy',
      price: toPrice(1490),
      deadline: 0,
      deadlineText: 'Receba em até 3 horas',
      deliveryForecast: new Date(Date.now() + 3 * 3_600_000).toISOString(),
      quoteType: 'GEOLOCATION',
      fastDeliveryDisabled: asked.validateWeight ? checkWeight(products) : null,
    },
    {
      ...base,
      id: `${OWN_SELLER}-agendada`,
      type: 'Agendada',
      title: 'Entrega agendada',
      price: toPrice(isFree ? 0 : 1290),
      deadline: days,
      deadlineText: 'Escolha o dia e o período',
      scheduleOptions: { availableDates: nextDays(5), availableHours: ['08:00 às 12:00', '12:00 às 18:00'] },
    },
  ];
}

function partnerShipping(sellerId: string, city: City): Shipping {
  const days = 4 + Math.floor(chance(sellerId, city.name) * 6);
  return {
    id: `${sellerId}-padrao`,
    type: 'Normal',
    title: 'Entrega padrão',
    price: toPrice(1290 + days * 100),
    deadline: days,
    deadlineText: inDays(days),
    sellerId,
  };
}

export function quoteShipping(asked: QueryListShippingArgs, context: Context): Shipping[] {
  const city = findCity(asked.zipCode);
  if (!city || farStates.includes(city.state)) return [];
  const bySeller = groupBy(asked.products, product => findInput(product)?.sellerId ?? OWN_SELLER);
  const quotes = [...bySeller].flatMap(([sellerId, products]) =>
    sellerId === OWN_SELLER
      ? ownShippings(products, city, asked, context)
      : [partnerShipping(sellerId, city)],
  );
  const { freightRise } = context.state.settings;
  return freightRise
    ? quotes.map(quote => ({ ...quote, price: toPrice(toCents(quote.price.value + freightRise)) }))
    : quotes;
}

function checkProductsAvailability({
  products,
  zipCode,
}: QueryCheckProductsAvailabilityArgs): ProductAvailability[] {
  const region = regionOfZipCode(zipCode);
  return products.map(asked => {
    const product = findInput(asked);
    const isRare = product?.stocked === 'regionally' && deliversRareProducts(region);
    const stock = isRare ? RARE_PRODUCTS : product && region ? stockIn(product, region) : 0;
    return { sku: asked.skuString ?? String(asked.sku), available: (asked.qty ?? 1) <= stock };
  });
}

const listDelivery = (): DeliveryOption[] => [
  { type: 'compreretire_compreretire', title: 'Retirar na loja' },
  { type: 'receba_em_casa', title: 'Receber em casa' },
];

export const deliveryQueries = {
  listShipping(asked: QueryListShippingArgs, context: Context): Shipping[] {
    customerOf(asked, context);
    const quotes = quoteShipping(asked, context);
    const { sessionQuotes } = context.state;
    const known = sessionQuotes.get(context.sessionId ?? '') ?? [];
    const others = known.filter(({ sellerId }) => quotes.every(quote => quote.sellerId !== sellerId));
    sessionQuotes.set(context.sessionId ?? '', [...others, ...quotes]);
    return quotes;
  },
  CheckProductsAvailability: checkProductsAvailability,
  listDelivery,
};
