import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendAttributionEvent, sendEvent } from '~/app/core/analytics';
import { removeAccents } from '~/app/core/format';
import { attributionContent, getOfferScreenName, toCategorySlug } from '../list-analytics';
import type { Product } from '../Product';
import type { LoyaltySelectionParams } from './LoyaltySelectionParams';

const { BUY, MORE, ZIVO, ZOLT } = ANALYTICS_STRINGS;
const { LEVEL_1, LEVEL_3, LEVEL_ZOLT } = PriorityLevelEvent;
const list = { item_list_name: 'Seleção de produtos', item_list: 'Produtos Aceleradores' };

const toSlug = (title: string) =>
  removeAccents(title.toLowerCase())
    .replace(/[^a-z0-9\s]/g, '')
    .replace(/\s/g, '_');

export const getSelectionScreenName = (title?: string) =>
  title ? `/${ZOLT.HOME_ZOLT.YOUR_POINTS}/selecao_de_produtos_${toSlug(title)}` : '/zolt/home';

function toItem(product: Product, index: number) {
  const { seller, subCategoria } = product;
  const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(seller?.id, seller?.name);
  return {
    item_id: product.sku,
    price: product.price?.value,
    item_name: product.name,
    item_category: subCategoria,
    item_brand: product.brand,
    index,
    dimension3: subCategoria,
    dimension4: product.availability?.hasStock,
    dimension10,
    dimension16,
    dimension17,
  };
}

/** What analytics hears of the page with an accelerator's products. */
export const loyaltyEvents = {
  pageViewed(params: LoyaltySelectionParams): void {
    const { onTapGoToReminder, hidePrice, isZivo, zivoCode, fatherCategoryName, title } = params;
    if (onTapGoToReminder) {
      sendEvent('screenView', { screenName: '/perfil_configuracoes/lembretes/buscar_produto' }, LEVEL_3);
    } else if (hidePrice) sendEvent(MORE.REMINDERS.SEARCH_PRODUCT.OPEN_SCREEN);
    else if (isZivo && zivoCode) {
      sendEvent('screenView', { screenName: getOfferScreenName(zivoCode) }, LEVEL_1);
      sendEvent(ZIVO.ZIVO_DETAIL.OPEN_SCREEN, { zivoCode });
    } else sendEvent('screenView', { screenName: '/busca' }, LEVEL_3);

    if (fatherCategoryName) {
      sendEvent('screenView', { screenName: `/${toCategorySlug(fatherCategoryName)}/produtos` }, LEVEL_3);
    }
    sendEvent('screenView', { screenName: getSelectionScreenName(title) }, LEVEL_ZOLT);
  },

  productsSeen(screenName: string, products: readonly Product[]): void {
    const { af_content_list } = attributionContent(products);
    const af_content_type = products[0]?.categoria;
    void sendAttributionEvent('af_list_view', { screenName, af_content_list, af_content_type });
    sendEvent('view_item_list', { screenName, items: products.map(toItem), ...list }, LEVEL_ZOLT);
  },

  productOpened(
    screenName: string,
    product: Product,
    index: number,
    { title, ...params }: LoyaltySelectionParams,
  ): void {
    sendEvent(BUY.PRODUCT.CLICK, {
      sku: product.sku || product.skuString,
      productDetails_eventOrigin: 'zolt_accelerator_catalog',
      zoltAcceleratorId: params.zoltAcceleratorId,
    });
    const eventCategory = `vitrine_${toSlug(title ?? list.item_list_name)}`;
    sendEvent('interaction', { eventCategory, eventAction: 'clicou', eventLabel: 'produto' }, LEVEL_ZOLT);
    sendEvent('select_item', { screenName, ...toItem(product, index), ...list }, LEVEL_ZOLT);
  },

  cartOpened: (screenName: string) =>
    sendEvent(
      'visualizar_cesta',
      { screenName, eventCategory: 'selecao_de_produtos', eventAction: 'clicou', eventLabel: 'ver_cesta' },
      LEVEL_ZOLT,
    ),
};
