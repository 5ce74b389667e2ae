import { isOwnSeller } from '@zq-bc/ports';
import type { SubscriptionCustomizeEvent, SubscriptionOnboardingEvent } from '../../analyticsContracts';
import type { SubscriptionFlowData } from '../../flowContracts';
import { AbstractAnalytics } from './AbstractAnalytics';
import {
  SubscriptionAnalyticsCategories as Categories,
  SubscriptionAnalyticsEvents as Events,
  SubscriptionAnalyticsLabels as Labels,
  SubscriptionAnalyticsScreens as Screens,
} from './vocabulary';

const { SCREEN_VIEW, INTERACTION, CLICK } = Events;

const view = (screenName: string) => () => ({ name: SCREEN_VIEW, params: { screenName } });

const press = (
  screenName: string,
  eventLabel: string,
  eventCategory: string = Categories.SUBSCRIPTION_CART,
) => {
  const params = { screenName, eventCategory, eventLabel, eventAction: CLICK };
  return () => ({ name: INTERACTION, params });
};

export class SubscriptionOnboarding extends AbstractAnalytics<SubscriptionOnboardingEvent> {
  protected readonly events = {
    getOnboardingPage: view(Screens.ONBOARDING_PAGE),
    getOnboardingPbmPage: view(Screens.ONBOARDING_PBM_PAGE),
    activePbmDiscount: press(Screens.ONBOARDING_PBM_PAGE, Labels.ONBOARDING_WITH_PBM),
    withoutPbmDiscount: press(Screens.ONBOARDING_PBM_PAGE, Labels.ONBOARDING_WITHOUT_PBM),
    getOnboardingBenviraPage: view(Screens.ONBOARDING_BENVIRA_PAGE),
    activeBenviraBenefit: press(Screens.ONBOARDING_BENVIRA_PAGE, Labels.ONBOARDING_BENVIRA_WITH_BENEFIT),
  };
}

function toItem({ sku, analytics }: SubscriptionFlowData) {
  const { name, category, subCategory, brand, hasStock, sellerId, sellerName } = analytics ?? {};
  const isOwn = isOwnSeller(sellerId);
  const seller = isOwn ? 'ZQ' : sellerName;
  return {
    item_id: sku,
    item_name: name,
    item_category: `${category}/${subCategory}`,
    item_brand: brand,
    dimension3: `${category}|${subCategory}`,
    dimension4: hasStock ? 'Sim' : 'Não',
    dimension10: seller,
    dimension16: isOwn ? '1p' : '3p',
    dimension17: seller,
  };
}

const purchase = (name: string, screenName: string) => (data: SubscriptionFlowData) => ({
  name,
  params: { screenName, items: [toItem(data)] },
});

const { CUSTOMIZE, CUSTOMIZE_PBM, CUSTOMIZE_BENVIRA, CUSTOMIZE_PBM_BOTTOMSHEET } = Screens;

export class SubscriptionCustomizeAnalytics extends AbstractAnalytics<
  SubscriptionCustomizeEvent,
  [data: SubscriptionFlowData]
> {
  protected readonly events = {
    customizeOpen: view(CUSTOMIZE),
    customizeOpenPbm: view(CUSTOMIZE_PBM),
    customizeOpenBenvira: view(CUSTOMIZE_BENVIRA),
    customizeOpenErrorBottomSheet: view(Screens.CUSTOMIZE_ERROR_BOTTOMSHEET),
    customizeOriginPdp: press(CUSTOMIZE, Labels.CUSTOMIZE_PDP, Categories.SUBSCRIPTION_PDP),
    customizeOriginCart: press(CUSTOMIZE, Labels.CUSTOMIZE_CART),
    customizeOriginCartPbm: press(CUSTOMIZE_PBM, Labels.CUSTOMIZE_CART_PBM),
    customizeOriginCartBenvira: press(CUSTOMIZE_BENVIRA, Labels.CUSTOMIZE_CART_BENVIRA),
    customizeInsertCpf: press(CUSTOMIZE_PBM_BOTTOMSHEET, Labels.CUSTOMIZE_INSERT_CPF),
    customizeWithoutDiscount: press(CUSTOMIZE_PBM_BOTTOMSHEET, Labels.CUSTOMIZE_NO_DISCOUNT),
    customizeAddToCart: purchase(INTERACTION, CUSTOMIZE),
    customizeAddToCartPbm: purchase(CUSTOMIZE_PBM, CUSTOMIZE_PBM_BOTTOMSHEET),
    customizeAddToCartBenvira: purchase(CUSTOMIZE_BENVIRA, CUSTOMIZE_PBM_BOTTOMSHEET),
  };
}
