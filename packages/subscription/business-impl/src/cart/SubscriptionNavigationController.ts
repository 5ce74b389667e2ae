import type { FeatureFlag, Navigator, RouteArguments, RouteName } from '@zq-bc/ports';
import type {
  ISubscriptionNavigationController,
  SubscriptionCallback,
  SubscriptionFlowData,
  SubscriptionOrigin,
} from '../../flowContracts';
import { SubscriptionRouteEnum as Routes } from '../../routes';
import { SubscriptionFlagKeys } from '../flags';

export class SubscriptionNavigationController implements ISubscriptionNavigationController {
  constructor(
    private readonly navigator: Navigator,
    private readonly featureFlag: FeatureFlag,
  ) {}

  navigate<Route extends RouteName>(route: Route, ...params: RouteArguments<Route>): void {
    this.navigator.navigate(route, ...params);
  }

  goBack(): void {
    this.navigator.goBack();
  }

  navigateToListSubscription(flashMessageShow?: string, screen = this.navigator.topKey()): void {
    this.showList(screen, { flashMessageShow });
  }

  leaveCancelled(screen = this.navigator.topKey()): void {
    this.showList(screen, { flashMessageShow: 'Esta assinatura já foi cancelada', isRefusal: true });
  }

  navigateToSubscriptionDetails(
    id: number,
    flashMessageShow?: string,
    screen = this.navigator.topKey(),
  ): void {
    this.show(
      screen,
      [Routes.SUBSCRIPTION_PERSONALIZATION, Routes.DELIVERY_FREQUENCY, Routes.SUBSCRIPTION_EDIT_PRODUCTS],
      Routes.SUBSCRIPTION_DETAILS,
      { id, ...(flashMessageShow && { flashMessageShow }) },
    );
  }

  navigateToSubscriptionPersonalization(params: { id: number; name: string }): void {
    this.navigate(Routes.SUBSCRIPTION_PERSONALIZATION, params);
  }

  navigateToSubscriptionDeliveryFrequency(params: { id: number }): void {
    this.navigate(Routes.DELIVERY_FREQUENCY, params);
  }

  navigateToNeedHelp(id: number): void {
    this.navigate(Routes.SUBSCRIPTION_NEED_HELP, { id });
  }

  navigateToAddProducts(): void {
    this.navigate(Routes.SUBSCRIPTION_ADD_PRODUCTS);
  }

  navigateToEditProducts(params: { id: number }): void {
    this.navigate(Routes.SUBSCRIPTION_EDIT_PRODUCTS, params);
  }

  navigateToSubscriptionCancel(id: number): void {
    this.navigate(Routes.SUBSCRIPTION_CANCEL, { id });
  }

  navigateToSubscriptionOnboarding(
    data: SubscriptionFlowData,
    origin: SubscriptionOrigin,
    callback: SubscriptionCallback,
  ): void {
    this.navigate(Routes.SUBSCRIPTION_ONBOARDING, { data, origin, callback });
  }

  navigateToSubscriptionOnboardingPBM(
    data: SubscriptionFlowData,
    origin: SubscriptionOrigin,
    callback: SubscriptionCallback,
  ): void {
    const isPbm = this.isOn(SubscriptionFlagKeys.PBM_CHECKOUT);
    const route = isPbm ? Routes.SUBSCRIPTION_ONBOARDING_PBM : Routes.SUBSCRIPTION_ONBOARDING;
    this.navigate(route, { data: { ...data, isPbm, isBenvira: false }, origin, callback });
  }

  navigateToSubscriptionOnboardingBenvira(
    data: SubscriptionFlowData,
    origin: SubscriptionOrigin,
    callback: SubscriptionCallback,
  ): void {
    const isBenvira = this.isOn(SubscriptionFlagKeys.BENVIRA_CHECKOUT);
    const route = isBenvira ? Routes.SUBSCRIPTION_ONBOARDING_BENVIRA : Routes.SUBSCRIPTION_ONBOARDING;
    this.navigate(route, { data: { ...data, isPbm: false, isBenvira }, origin, callback });
  }

  navigateToCustomizeSubscription(
    data: SubscriptionFlowData,
    origin: SubscriptionOrigin,
    callback: SubscriptionCallback,
  ): void {
    this.navigate(Routes.SUBSCRIPTION_CUSTOMIZE, { data, origin, callback });
  }

  leaveFlow(): void {
    this.navigator.removeFromStack([
      Routes.SUBSCRIPTION_ONBOARDING,
      Routes.SUBSCRIPTION_ONBOARDING_PBM,
      Routes.SUBSCRIPTION_ONBOARDING_BENVIRA,
      Routes.SUBSCRIPTION_CUSTOMIZE,
    ]);
  }

  private showList(screen: string | undefined, params: RouteArguments<'subscription/home'>[0]): void {
    const steps = [Routes.SUBSCRIPTION_DETAILS, Routes.SUBSCRIPTION_CANCEL];
    this.show(screen, steps, Routes.LIST_SUBSCRIPTION, params);
  }

  /** Ends a change, if the customer comes from one. */
  private show<Route extends RouteName>(
    screen: string | undefined,
    steps: readonly RouteName[],
    route: Route,
    ...params: RouteArguments<Route>
  ): void {
    if (!this.navigator.endFlow(screen, steps, route, ...params)) this.navigate(route, ...params);
  }

  private isOn(key: string): boolean {
    return this.featureFlag.get(key).asBoolean;
  }
}
