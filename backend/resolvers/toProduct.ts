/*
 * Turns catalogue products into the shape the schema asks for, with prices, stock and offers for
 * one region and one request. toWholeProduct first settles the price that counts, then derives the
 * sale, kit and saving fields from it. The smaller functions fill in seller, programme, medicine
 * and availability. toProduct wraps the result and takes out what a product's record lacks.
 */
import { priceWithCard } from '../benefitPrices.ts';
import { describe } from '../data/descriptions.ts';
import { kitWith, pricesWith } from '../data/offers.ts';
import { starCounts } from '../data/opinions.ts';
import { type CatalogueProduct, priceIn, stockIn } from '../data/products.ts';
import { findProgramme } from '../data/programmes.ts';
import type { Region } from '../data/regions.ts';
import { findSeller, OWN_SELLER } from '../data/sellers.ts';
import { toPercentage, toPrice } from '../money.ts';
import { priceWithProgramme } from '../programmeDiscounts.ts';
import type { Availability, LaboratoryProgramme, Product, Seller } from '../schema.generated.ts';
import { announceDiscount } from '../subscriptions/discount.ts';
import type { Context } from './Context.ts';

/**
 * The most units that a product's maxQty can offer, however large the stock is.
 */
const MAX_QUANTITY = 30;
/** Shelves of what is taken for months, which is what the adherence programme is for */
const treatedForLong = new Set([119031, 119041, 119042, 119051, 119071, 119081, 119082]);

/**
 * An id that isn't found gets default values instead of an error. The own seller takes its name
 * from the state, so it follows the brand set there.
 */
export function toSeller(id: string, { state }: Context): Seller {
  const { name = '', zqLog = false } = findSeller(id) ?? {};
  return { id, name: id === OWN_SELLER ? state.brandName : name, zqLog };
}

export const pictureOf = ({ sku }: CatalogueProduct, { origin }: Context) =>
  `${origin}/pictures/products/${sku}.svg`;

/**
 * Stock in the region alone decides whether it can be sold. A codTarja of 3 counts as controlled,
 * one of 2 doesn't.
 */
export function toAvailability(product: CatalogueProduct, region: Region): Availability {
  const hasStock = stockIn(product, region) > 0;
  return { hasStock, isSellable: hasStock, isControlled: product.codTarja > 2 };
}

/** Lists show only logos whose address names this form. */
export const programmeLogo = (id: number, { origin }: Context) => `${origin}/pictures/programmes/${id}.png`;

export function toProgramme(
  { sku, programme, cents }: CatalogueProduct,
  region: Region,
  context: Context,
): LaboratoryProgramme | null {
  const found = findProgramme(programme?.id);
  // Both are needed: the product's own programme holds the price, and the one looked up holds the
  // name, form and points.
  if (!programme || !found) return null;
  // The minimum price is the region's, while savingPercentage compares the programme's and the
  // product's cents before the region is applied.
  const minPrice = toPrice(priceIn(programme.cents, region));
  const logo = programmeLogo(found.id, context);
  return {
    idPbm: String(found.id),
    name: found.name,
    authorizerName: found.authorizer,
    isApplied: context.programme?.skus.has(sku) ?? false,
    minPrice,
    discountPricePbm: minPrice.label,
    savingPercentage: toPercentage(programme.cents, cents),
    formType: found.formType,
    pbmPoints: found.points ?? 0,
    logo,
    logoUrl: logo,
  };
}

/** What makes it a medicine, if it is one. */
export const toMedicine = ({ sku, substance, dosage, path }: CatalogueProduct) => ({
  activeIngredient: substance,
  activeNumberIngredient: substance ? [String(Math.floor(sku / 100))] : [],
  dosage,
  adherence: treatedForLong.has(path[2].id),
});

/** A product with all that there is of it, at a region's prices. */
export function toWholeProduct(product: CatalogueProduct, region: Region, context: Context) {
  const { sku, path } = product;
  const { activatedOffers = [] } = context;
  const listCents = priceIn(product.listCents, region);
  // Undefined means that there is no card price. The list price then takes its place in the
  // minimum below, where it can only cap the result. With a list price of 2000, a regional price
  // of 1800, a card price of 1700 and an offer at 1750, the product costs 1700. A programme price
  // of 1900 would still hold against all of them.
  const benefitCents = priceWithCard(product, region, context.benefitCard);
  const programmeCents = priceWithProgramme(product, region, context.programme);
  // As the cart does it: a laboratory's price holds alone, otherwise the best one.
  const cents =
    programmeCents ??
    Math.min(
      priceIn(product.cents, region),
      benefitCents ?? listCents,
      ...pricesWith(activatedOffers, sku, 1, listCents),
    );
  // Only the price is adjusted to the region; the quantity stays.
  const bulk = product.bulk && { qty: product.bulk.qty, cents: priceIn(product.bulk.cents, region) };
  // A programme price rules out any kit. Otherwise the product's own bulk price goes before kits
  // from activated offers, even if one of those is cheaper. The kit is shown later only if its
  // price lies below the single one.
  const kit = programmeCents ? undefined : (bulk ?? kitWith(activatedOffers, sku, listCents));
  // Decides over oldPrice, savingPercentage and savingPrice together, so they are either all set
  // or all null. A list price of 2000 sold at 1500 gives a savingPrice of 500 cents.
  const isOnSale = cents < listCents;
  // The first two steps of the path name the categories, and toMedicine reads the third, so a path
  // needs at least three entries.
  const [category, subCategory] = path;
  const { count, average, histogram } = starCounts(sku);
  // Feeds maxQty: a stock of 4 allows 4 and a stock of 50 allows 30. With a stock of 0 the number
  // is 30, and it is availability that says the product can't be sold.
  const stock = stockIn(product, region);

  return {
    sku,
    skuString: String(sku),
    name: product.name,
    brand: product.brand,
    manufacturer: product.manufacturer,
    packageQty: product.packageQty,
    description: describe(product),
    image: pictureOf(product, context),
    gallery: [pictureOf(product, context), `${context.origin}/pictures/products/${sku}-back.svg`],
    ...toMedicine(product),
    ms:
      product.substance &&
      `1.${String(sku * 7919)
        .padStart(4, '0')
        .slice(0, 4)}.${sku}`,
    leafletUrl: product.substance && `${context.origin}/leaflets/${sku}`,
    categoria: category.label,
    subCategoria: subCategory.label,
    cdSubCategoria: product.isCooled ? 573 : subCategory.id,
    codTarja: product.codTarja,
    seller: toSeller(product.sellerId, context),
    signable: product.isSignable,
    ...announceDiscount(product),
    maxQty: Math.min(stock || MAX_QUANTITY, MAX_QUANTITY),
    price: toPrice(cents),
    oldPrice: isOnSale ? toPrice(listCents) : null,
    savingPercentage: isOnSale ? toPercentage(cents, listCents) : null,
    savingPrice: isOnSale ? toPrice(listCents - cents) : null,
    bestPrice:
      benefitCents === undefined
        ? null
        : {
            discountPercent: Math.round(toPercentage(cents, listCents).value),
            discountValue: (listCents - cents) / 100,
            totalPrice: cents / 100,
          },
    lmpm:
      kit && kit.cents < cents
        ? {
            qty: kit.qty,
            price: toPrice(kit.cents),
            savingPercentage: toPercentage(kit.cents, cents),
          }
        : null,
    pbm: toProgramme(product, region, context),
    // With a card it says whether that one lowers the price.
    isBenvira: context.benefitCard ? benefitCents !== undefined : product.hasBenefit,
    isBlackFriday: product.isBlackFriday,
    availability: toAvailability(product, region),
    ratings: { average, count },
    ratingsHistogram: { count, histogram },
    nrp: `n${sku}`,
  };
}

/** A product as it stands in lists and on its page. Real records have gaps. */
export function toProduct(product: CatalogueProduct, region: Region, context: Context): Product {
  const whole = toWholeProduct(product, region, context);
  // The computed key stands last, so its null overrides the value from the spread. Any gap also
  // empties the gallery, whichever field it names.
  return product.gap ? { ...whole, gallery: [], [product.gap]: null } : whole;
}
