import type { Product } from '~/app/catalogue';
import { toListItem } from '~/app/catalogue/shared';
import { tagifyOptions } from '~/app/core/analytics';
import { validNumber, validString } from '~/app/core/validation';
import type { AddCartCompleteProps } from './addToCartTypes';

const unknown = 'nao disponivel';
const SEARCH = '/search/';

/** "/category/higiene/" is the list "higiene". */
const getLastNameEventScreenSplitBar = () => tagifyOptions.eventScreen.split('/').filter(Boolean).at(-1);

/** What one unit costs, and how much less that is than before, when so many are bought. */
export function getInfosPrice(
  { lmpm, oldPrice, bestPrice, pbm, price }: Product,
  quantity: number,
  isShowPbmPrice = false,
): { price: number; discount: number } {
  const lessThanBefore = (value: number) =>
    oldPrice?.value ? validNumber({ value: oldPrice.value - value }) : undefined;
  if (lmpm && quantity >= lmpm.qty) {
    const kitPrice = lmpm.price?.value ?? 0;
    return { price: kitPrice, discount: lessThanBefore(kitPrice) ?? bestPrice?.discountValue ?? 0 };
  }
  const unitPrice = (isShowPbmPrice && pbm?.minPrice?.value) || (price?.value ?? 0);
  return { price: unitPrice, discount: lessThanBefore(unitPrice) ?? 0 };
}

interface ItemList {
  item_list_name?: string;
  item_list_id?: string;
  index?: number;
  coupon?: string;
}

/** The list that the product stands in, by the screen in front. */
function describeList({ showCaseTitle, titleSection }: AddCartCompleteProps, isRemoval: boolean): ItemList {
  const { eventScreen, itemListNameEventSearch } = tagifyOptions;
  const screenList = () => validString({ value: getLastNameEventScreenSplitBar() });
  if (eventScreen.includes('/category/')) return { item_list_name: screenList(), item_list_id: 'categoria' };
  if (eventScreen === SEARCH) {
    return isRemoval
      ? {}
      : { coupon: unknown, item_list_name: validString({ value: itemListNameEventSearch }) };
  }
  if (eventScreen.includes('/product/')) {
    const item_list_name = validString({ value: titleSection });
    return titleSection
      ? { item_list_name, item_list_id: 'vitrine' }
      : { item_list_name, item_list_id: unknown, index: 1 };
  }
  if (eventScreen.includes('collections/')) return { item_list_name: screenList(), item_list_id: 'colecao' };
  return { item_list_name: validString({ value: showCaseTitle }), item_list_id: 'vitrine' };
}

/** What the trade's analytics hears of units that come into the cart or leave it. */
export function dataLayerObjectAssembly(props: AddCartCompleteProps, units: number, isRemoval: boolean) {
  const { product, indexTagify } = props;
  const quantity = validNumber({ value: units });
  const { price, discount } = getInfosPrice(product, quantity, props.isShowPbmPrice);
  const item = {
    ...toListItem(product, indexTagify ?? 0),
    item_id: validString({ value: String(product.sku) }),
    discount: validNumber({ value: discount }),
    price: validNumber({ value: price }),
    quantity,
    ...describeList(props, isRemoval),
  };
  return {
    currency: 'BRL',
    value: validNumber({ value: quantity > 1 ? price * quantity : price }),
    items: [item],
    event_source: 'sdk-firebase-migracao',
    ...(tagifyOptions.eventScreen === SEARCH && {
      item_list_name: validString({ value: tagifyOptions.itemListNameEventSearch }),
    }),
  };
}
