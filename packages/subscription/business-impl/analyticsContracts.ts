import type { SubscriptionFlowData } from './flowContracts';

/** Reports what happens on one family of screens, by the event's key. */
export interface ScreenAnalytics<Key extends string, Data extends unknown[] = []> {
  send(event: Key, ...data: Data): void;
}

export type ListSubscriptionEvent =
  | 'getListSubscription'
  | 'goToDetails'
  | 'suspensionPaymentProblem'
  | 'suspensionAddressProblem'
  | 'suspensionAddressPaymentProblem';

export type SubscriptionDetailsEvent =
  'getSubscriptionDetails' | 'handleEditProducts' | 'addressClick' | 'paymentClick' | 'needHelpClick';

export type SubscriptionHelpEvent = 'getSubscriptionDetailsNeedHelp' | 'cancelClick';

export type SubscriptionOnboardingEvent =
  | 'getOnboardingPage'
  | 'getOnboardingPbmPage'
  | 'activePbmDiscount'
  | 'withoutPbmDiscount'
  | 'getOnboardingBenviraPage'
  | 'activeBenviraBenefit';

export type EditSubscriptionEvent =
  'openEditSubscription' | `editProduct${'Remove' | 'Add' | 'Save' | 'ModalSave' | 'ModalExit'}`;

type Variant = '' | 'Pbm' | 'Benvira';

export type SubscriptionCustomizeEvent =
  | `customizeOpen${Variant}`
  | 'customizeOpenErrorBottomSheet'
  | 'customizeOriginPdp'
  | `customizeOriginCart${Variant}`
  | 'customizeInsertCpf'
  | 'customizeWithoutDiscount'
  | `customizeAddToCart${Variant}`;

declare module '@zq-bc/ports' {
  interface Registrations {
    ListSubscriptionAnalytics: ScreenAnalytics<ListSubscriptionEvent>;
    SubscriptionDetailsAnalytics: ScreenAnalytics<SubscriptionDetailsEvent>;
    SubscriptionDetailsNeedHelpAnalytics: ScreenAnalytics<SubscriptionHelpEvent>;
    SubscriptionOnboardingAnalytics: ScreenAnalytics<SubscriptionOnboardingEvent>;
    EditSubscriptionAnalytics: ScreenAnalytics<EditSubscriptionEvent>;
    SubscriptionCustomizeAnalytics: ScreenAnalytics<SubscriptionCustomizeEvent, [data: SubscriptionFlowData]>;
  }
}
