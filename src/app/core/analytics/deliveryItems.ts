import { Localized } from '../texts';

interface Price {
  value?: number;
}

interface DeliveryOption {
  title?: string;
  price?: Price;
  deadline?: number | string;
  deadlineText?: string;
}

interface Store {
  name?: string;
}

const DELIVERY = 'Entrega';
const PICK_UP = 'Retirada';

const deliveryItem = (option: DeliveryOption, index: number) => ({
  item_name: option.title,
  index,
  price: option.price?.value,
  item_category: DELIVERY,
  dimension13: option.deadlineText || `${option.deadline} dia(s)`,
});

const storeItem = (store: Store, index: number) => ({
  item_name: `Retirar na loja - ${store.name}`,
  index,
  price: 0,
  item_category: PICK_UP,
  dimension13: '1 hora',
});

/** A shipping quote's options, and last the pick-up in a store. */
export function sendEventViewItemListDeliveryOption(
  screenName = '',
  quote?: { listShipping?: DeliveryOption[] } | null,
  listName = '',
) {
  const quoted = (quote?.listShipping ?? []).map(({ title = '', price, deadline }, index) => ({
    item_name: title.slice(title.lastIndexOf('-') + 1).trim(),
    index,
    price: price?.value,
    item_category: DELIVERY,
    dimension13: `${deadline} dias`,
  }));
  const pickUp = {
    item_name: 'Retirada na loja',
    index: quoted.length,
    price: 0,
    item_category: PICK_UP,
    dimension13: Localized.strings.zipcodeCheck.pickUpStoreTime,
  };
  return { screenName, items: quote ? [...quoted, pickUp] : [], item_list: listName };
}

/** The two ways to get an order: the first section picks up, the second delivers. */
export function sendViewItemListDeliverySection(
  screenName = '',
  sections: { title?: string }[] = [],
  listName = '',
) {
  const items = [PICK_UP, DELIVERY].map((item_category, index) => ({
    item_name: sections[index]?.title,
    index,
    price: 0,
    item_category,
  }));
  return { screenName, items: sections.length > 0 ? items : [], item_list: listName };
}

export function sendViewItemListEventDeliveryOptions(
  screenName = '',
  options: DeliveryOption[] = [],
  listName = '',
) {
  return { screenName, items: options.map(deliveryItem), item_list: listName };
}

export function sendSelectItemEventDelivery(screenName = '', option: DeliveryOption = {}) {
  return { screenName, items: [deliveryItem(option, 0)] };
}

export function sendViewItemListEventPickUpOptions(
  screenName = '',
  result?: { nearestStores?: { storesWithCompleteStock?: Store[] } } | null,
  listName = '',
) {
  const stores = result?.nearestStores?.storesWithCompleteStock ?? [];
  return { screenName, items: stores.map(storeItem), item_list: listName };
}

export function sendSelectItemEventPickUp(screenName = '', store: Store = {}) {
  return { screenName, items: [storeItem(store, 0)] };
}
