/*
 * Turns products into the items that listEvents sends, passing most values through the validators
 * and filling the categories with a fixed text. The caller works out the position, since only it
 * knows which rows to count.
 */
import { validNumber, validString } from '~/app/core/validation';
import { getDiscountAmount, type Product } from '../Product';

const UNAVAILABLE = 'nao disponivel';

/**
 * Just the fields that are read here, so a caller needs no whole Product.
 */
type ItemSource = Pick<Product, 'brand' | 'name' | 'oldPrice' | 'price' | 'seller' | 'skuString'>;

/** A product as the lists' events tell it; `position` counts from 1. */
export const toListItem = (product: ItemSource, position: number) => ({
  item_id: validString({ value: product.skuString }),
  item_name: validString({ value: product.name }),
  index: validNumber({ value: position }),
  affiliation: validString({ value: product.seller?.name }),
  discount: validNumber({ value: getDiscountAmount(product) }),
  item_brand: validString({ value: product.brand }),
  item_category: UNAVAILABLE,
  item_category2: UNAVAILABLE,
  item_category3: UNAVAILABLE,
  item_category4: UNAVAILABLE,
  item_category5: UNAVAILABLE,
  price: validNumber({ value: product.price?.value }),
  quantity: 1,
});

/**
 * Derived from the function, so a field added there reaches the events' types by itself.
 */
export type ListItem = ReturnType<typeof toListItem>;

/** The list of ads among the results of a term. */
export const sponsoredList = (term?: string | null) => ({
  listName: term ? `search - ${term}` : undefined,
  listId: 'produto patrocinado',
});
