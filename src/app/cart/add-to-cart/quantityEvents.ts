import { formatItemListName, idOf } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, AnalyticsService, sendAttributionEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { AccessAvailabilityProvider } from '../region';
import { AnalyticsAddCartComplete } from './AnalyticsAddCartComplete';
import type { AddCartCompleteProps } from './addToCartTypes';
import { attributeAddition } from './attributeAddition';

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

/** Tells who wants to know that the customer asked for another quantity. The product page reports its own purchases. */
export function logQuantityChanges(props: AddCartCompleteProps, previous: number, next: number): void {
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
  const analytics = Container.get(AnalyticsService);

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
    analytics.sendEvent('add_to_cart', params);
    attributeAddition(product, added, screenName);
  } else {
    if (isCarousel) AnalyticsAddCartComplete().removeFromCart(product, index, Math.round(-added));
    analytics.sendEvent('remove_from_cart', params);
    void sendAttributionEvent('af_remove_from_cart', {
      screenName,
      af_content_id: idOf(product),
      af_content_type: product.categoria,
    });
  }
}
