import { formatAnalyticsProductItems } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';
import type { SignableProduct } from './card/SignableProduct';
import type { SubscriptionFlowParams } from './SubscriptionFlowParams';

const { CUSTOMIZE_SUBSCRIPTION, ONBOARDING, PBM_CUSTOMIZE_BOTTOMSHEET, PRODUCT_DETAIL_PAGE } =
  ANALYTICS_STRINGS.SUBSCRIPTION;

/** Where a subscription began, and with which discount. */
export type SubscribingOrigin = keyof typeof CUSTOMIZE_SUBSCRIPTION;

const sendView = (screenName: string) => sendEvent('screen_view', { screenName });

interface Press {
  SCREEN_NAME: string;
  EVENT_CATEGORY: string;
  EVENT_LABEL: string;
}

const sendPress = ({ SCREEN_NAME, EVENT_CATEGORY, EVENT_LABEL }: Press) =>
  sendEvent('interaction', {
    screenName: SCREEN_NAME,
    eventCategory: EVENT_CATEGORY,
    eventAction: 'clicou',
    eventLabel: EVENT_LABEL,
  });

const onboardings = {
  plain: '/assinatura/inicio',
  laboratory: ONBOARDING.SUBSCRIPTION_WITH_PBM.SCREEN_NAME,
  benvira: ONBOARDING.SUBSCRIPTION_WITH_BENVIRA.SCREEN_NAME,
};

/** What analytics hears on the way from a product to its subscription. */
export const subscribingEvents = {
  cardPressed(product: SignableProduct): void {
    sendPress(PRODUCT_DETAIL_PAGE.SUBSCRIPTION_CARD.SUBSCRIBE_AND_SAVE);
    sendEvent('view_item', { screenName: '/produto', items: [formatAnalyticsProductItems({ product })] });
  },

  onboardingOpened: (kind: keyof typeof onboardings) => sendView(onboardings[kind]),
  discountTaken: () => sendPress(ONBOARDING.SUBSCRIPTION_WITH_PBM),
  discountLeft: () => sendPress(ONBOARDING.SUBSCRIPTION_WITHOUT_PBM),
  benviraTaken: () => sendPress(ONBOARDING.SUBSCRIPTION_WITH_BENVIRA),

  /** The page that settles a subscription with a laboratory's discount. */
  laboratoryPageOpened(isInCart: boolean): void {
    const { SCREEN_NAME } = isInCart
      ? CUSTOMIZE_SUBSCRIPTION.ORIGIN_CART_WITH_PBM
      : ONBOARDING.SUBSCRIPTION_WITH_PBM;
    sendView(SCREEN_NAME);
  },
  cpfMissing: () => sendView(PBM_CUSTOMIZE_BOTTOMSHEET.INSERT_CPF.SCREEN_NAME),
  cpfPromised: () => sendPress(PBM_CUSTOMIZE_BOTTOMSHEET.INSERT_CPF),
  cpfRefused: () => sendPress(PBM_CUSTOMIZE_BOTTOMSHEET.CONTINUE_WITHOUT_DISCOUNT),
  laboratoryFailed: () => sendView(PBM_CUSTOMIZE_BOTTOMSHEET.ERROR_ACTIVATE_DISCOUNT.SCREEN_NAME),

  confirmed: (origin: SubscribingOrigin) => sendPress(CUSTOMIZE_SUBSCRIPTION[origin]),

  /** The product has come into the cart too. */
  addedToCart(product: SubscriptionFlowParams['product'], origin: SubscribingOrigin): void {
    const { skuString, name, brand, categoria, subCategoria, availability, seller } = product;
    const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(seller?.id, seller?.name);
    const item = {
      item_id: skuString,
      item_name: name,
      item_category: `${categoria}/${subCategoria}`,
      item_brand: brand,
      dimension3: `${categoria}|${subCategoria}`,
      dimension4: availability?.hasStock ? 'Sim' : 'Não',
      dimension10,
      dimension16,
      dimension17,
    };
    sendEvent('add_to_cart', { screenName: CUSTOMIZE_SUBSCRIPTION[origin].SCREEN_NAME, items: [item] });
  },
};
