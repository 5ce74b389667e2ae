import { BenviraProvider } from '~/app/benefits';
import type { Product } from '~/app/catalogue';
import { formatItemListName, getDiscountAmount, idOf } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import {
  ANALYTICS_STRINGS,
  sendAttributionEvent,
  sendEvent,
  tagifyMiddleware,
  tagifyOptions,
} from '~/app/core/analytics';
import type { CartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { checkValueRequired } from '~/app/core/validation';
import { AccessAvailabilityProvider } from '../region';
import type { AddCartCompleteProps } from './addToCartTypes';
import { dataLayerObjectAssembly } from './tradeItems';

const { ADD_CART, SHOWCASE } = ANALYTICS_STRINGS.BENVIRA.PRODUCT;
const unknown = 'nao disponivel';

/** Tells of a product that the customer's benefit card makes cheaper. */
function sendBenefit(name: string, product: Product, params: object): void {
  if (!Container.get(BenviraProvider).isBenviraProductEligible(product)) return;
  const item = {
    item_id: idOf(product),
    item_name: product.name,
    item_category: `${product.categoria}/${product.subCategoria}`,
    item_brand: product.brand,
    price: product.price?.value,
  };
  sendEvent(name, { eventCategory: 'benvira', eventAction: 'adicionou', item, ...params });
}

function sendTrade(name: string, props: AddCartCompleteProps, units: number, isRemoval: boolean): void {
  const event = dataLayerObjectAssembly(props, units, isRemoval);
  const isKnown = checkValueRequired(event.value) && checkValueRequired(event.items[0]?.item_id);
  if (isKnown) tagifyMiddleware(name, event);
}

function shouldTriggerAddToCartEvent(): boolean {
  const { eventScreen } = tagifyOptions;
  const places = ['/category/', '/product/', 'collections/'];
  return ['/home/', '/search/'].includes(eventScreen) || places.some(place => eventScreen.includes(place));
}

/** Tells the trade's analytics that units came into the cart. */
export function triggerEventAddToCartTrade(props: AddCartCompleteProps, units: number): void {
  if (shouldTriggerAddToCartEvent()) sendTrade('add_to_cart', props, units, false);
}

export function triggerEventRemoveFromCartTrade(props: AddCartCompleteProps, units: number): void {
  if (tagifyOptions.eventScreen === '/search/') sendTrade('remove_from_cart', props, units, true);
}

/** Tells the attribution service that the customer puts units of a product into the cart. */
export function attributeAddition(
  product: Pick<Product, 'sku' | 'skuString' | 'price'>,
  quantity: number,
  screenName: string,
  af_content_type: string | null | undefined = 'product',
): void {
  const id = idOf(product);
  void sendAttributionEvent('af_add_to_cart', {
    screenName,
    af_price: product.price?.value.toFixed(2),
    af_content_id: id,
    af_quantity: Math.round(quantity),
    af_content_type,
    af_content: JSON.stringify([{ id, quantity }]),
  });
}

function sendFromCarousel(name: string, product: Product, index = 0, quantity = 1): void {
  const price = product.price?.value ?? 0;
  sendEvent(name, {
    screen_name: '/home/',
    currency: 'BRL',
    value: (price * quantity).toFixed(2),
    items: [
      {
        item_id: product.sku,
        index: index.toFixed(0),
        item_name: product.name,
        affiliation: product.seller?.name,
        discount: getDiscountAmount(product).toFixed(2),
        item_brand: product.brand,
        item_category: unknown,
        item_category2: unknown,
        item_category3: unknown,
        item_category4: unknown,
        item_category5: unknown,
        price: product.price?.value,
        quantity,
        item_list_name: 'minha farmacia compre novamente',
        item_list_id: 'vitrine',
        item_affiliate_party: '1p',
      },
    ],
  });
}

type Report = (product: Product, index?: number, quantity?: number) => void;

/** The events of the home's carousel of what the customer buys again and again. */
export const AnalyticsAddCartComplete = (): { addCart: Report; removeFromCart: Report } => ({
  addCart: (...change) => sendFromCarousel('add_to_cart', ...change),
  removeFromCart: (...change) => sendFromCarousel('remove_from_cart', ...change),
});

function getLogDescription(previous: number, next: number) {
  if (previous === 0) return { event: 'comprar', description: 'Botão comprar produto' };
  if (next > previous) return { event: 'botao-mais', description: 'Botão mais' };
  return { event: 'botao-menos', description: 'Botão menos' };
}

function getCoupon({ product, isZivo, sectionName, zivoTitle }: AddCartCompleteProps): string {
  const saving = product.savingPercentage?.label;
  return isZivo ? `${sectionName}/${zivoTitle}/Desconto de ${saving}` : saving || 'n/a';
}

function toItem(props: AddCartCompleteProps, quantity: number) {
  const { product } = props;
  const { seller, pbm } = product;
  const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(seller?.id, seller?.name);
  return {
    item_id: String(product.sku),
    item_name: product.name,
    item_category: `${product.categoria}/${product.subCategoria}`,
    item_brand: product.brand,
    quantity,
    price: product.price?.value,
    dimension3: `${product.categoria}|${product.subCategoria}`,
    dimension10,
    dimension16,
    dimension17,
    dimension12: Container.get(AccessAvailabilityProvider).getDimension12(product),
    dimension14: pbm?.authorizerName ? `${pbm.authorizerName} - ${pbm.name}` : 'n/a',
    coupon: getCoupon(props),
  };
}

/** What is told of a product's button and stepper. */
export const addToCartEvents = {
  /** The customer asks for another quantity. The product page reports its own purchases. */
  logQuantityChanges(props: AddCartCompleteProps, previous: number, next: number): void {
    const { product, screenName, index } = props;
    if (!screenName || (props.maxPdp && props.minPdp)) return;
    const added = next - previous;
    const { pbm } = product;
    const itemList = formatItemListName(
      screenName,
      props.term,
      props.showCaseTitle,
      props.titleSection,
      props.isZivo,
      props.zivoResultTerm,
    );
    const params = { screenName, items: [toItem(props, Math.max(added, 1))], item_list: itemList };
    const isCarousel = screenName === ANALYTICS_STRINGS.FREQUENTLY_BUY.SCREEN_NAME;

    Container.get(LogService).eventCustom({
      ...getLogDescription(previous, next),
      context: {
        product: {
          qty: next,
          sku: idOf(product),
          nrp: product.nrp,
          deviceId: props.deviceId,
          clickUrl: product.clickUrl,
          idPbm: pbm?.idPbm,
          programName: pbm?.name,
          isPbmApplied: pbm?.isApplied,
          price: product.price?.value,
        },
      },
    });

    if (added > 0) {
      if (isCarousel) AnalyticsAddCartComplete().addCart(product, index, Math.round(added));
      sendEvent('add_to_cart', params);
      attributeAddition(product, added, screenName);
    } else {
      if (isCarousel) AnalyticsAddCartComplete().removeFromCart(product, index, Math.round(-added));
      sendEvent('remove_from_cart', params);
      void sendAttributionEvent('af_remove_from_cart', {
        screenName,
        af_content_id: idOf(product),
        af_content_type: product.categoria,
      });
    }
  },

  /** The region has the product, which is on its way into the cart. */
  ordered: ({ product, screenName }: AddCartCompleteProps) =>
    sendBenefit(SHOWCASE.ADD_CART_CLICK, product, { screenName, eventLabel: 'vitrine_carrinho' }),

  added(props: AddCartCompleteProps, units: number): void {
    sendBenefit(ADD_CART.SUCCESS, props.product, { eventLabel: 'sucesso_adicionar_cart' });
    triggerEventAddToCartTrade(props, units);
  },

  notAdded: ({ product }: AddCartCompleteProps) =>
    sendBenefit(ADD_CART.ERROR, product, { eventLabel: 'erro_adicionar_cart' }),

  /** `added` is below 0 when units have left the cart. */
  quantityChanged(props: AddCartCompleteProps, added: number): void {
    if (added > 0) triggerEventAddToCartTrade(props, added);
    else triggerEventRemoveFromCartTrade(props, Math.abs(added));
  },

  /** The search service learns from it what to recommend. */
  async sendLinxEventAddCart({ product }: AddCartCompleteProps, items: readonly CartItem[]): Promise<void> {
    if (!(await Container.get(SearchProvider).getEnableLinxCart())) return;
    const price = product.price?.value;
    await Container.get(LinxImpulseService).postLinx('cart', {
      items: items.map(({ sku, skuString, qty }) => ({ pid: sku, sku: skuString, price, quantity: qty })),
    });
  },
};
