import type { ComponentProps, ComponentType } from 'react';
import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { PbmDiscountErrorBottomSheet } from './customize/PbmDiscountErrorBottomSheet';
import type {
  SubscriptionDeliveryFrequency,
  SubscriptionProduct,
  SubscriptionTracking,
} from './data/SubscriptionRecord';
import type { SubscriptionAddProductsParams } from './products/search/SubscriptionAddProductsPage';
import type { SubscriptionFlowParams } from './SubscriptionFlowParams';
import type { SubscriptionBottomSheetParams } from './sheet/SubscriptionBottomSheet';

/** The subscription of which a page shows or changes something. */
interface OfSubscription {
  subscriptionId: number;
}

declare module '~/app/core/page' {
  interface Pages {
    /** `syncFlags` reads the feature's switches anew at each visit. */
    MySubcriptionPage: { syncFlags?: boolean };
    SubscriptionDetailsPage: OfSubscription;
    /** Where an order is under way, the frequency stays. */
    DeliveryFrequencyPage: OfSubscription & {
      tracking?: SubscriptionTracking | null;
      deliveryFrequency: SubscriptionDeliveryFrequency;
    };
    NeedHelpPage: OfSubscription;
    SubscriptionCancelPage: OfSubscription;
    SubscriptionBottomSheet: SubscriptionBottomSheetParams;
    EditProductsPage: OfSubscription & {
      productsFromDetails: SubscriptionProduct[];
      /** The stage of the order under way, while there is one. */
      trackingStatus?: number;
    };
    PaymentsMethodsPage: undefined;
    SubscriptionAddProducts: SubscriptionAddProductsParams;
    SubscriptionFAQPage: undefined;
    TermsAndConditions: undefined;
    SubscriptionPersonalizationPage: OfSubscription & {
      subscriptionName: string;
      tracking?: SubscriptionTracking | null;
    };
    SubscriptionOnboarding: SubscriptionFlowParams;
    SubscriptionOnboardingPbm: SubscriptionFlowParams;
    SubscriptionOnboardingBenvira: SubscriptionFlowParams;
    CustomizeSubscriptionPage: SubscriptionFlowParams;
    CustomizeSubscriptionPbmPage: SubscriptionFlowParams;
    PrivacyNotice: undefined;
    SubscriptionCustomizeBottomSheet: SubscriptionFlowParams;
    PbmDiscountErrorBottomSheet: ComponentProps<typeof PbmDiscountErrorBottomSheet>;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const titled = (text: string) => ({ navigation: Stack, topBar: { title: { text } } });
const sheet = { navigation: Overlay, topBar: { statusBarWithOverlay: true } };
const guard = LoginGuard({ popOnUnauthorized: true });

/** What others show in a sheet of their own opens by its name too. */
async function inSheet<Props extends object>(content: Promise<ComponentType<Props>>) {
  const [{ withSheet }, Content] = await Promise.all([import('./sheet/withSheet'), content]);
  return withSheet(Content);
}

export const SubscriptionNavigation: PageList = {
  register: () => [
    page(
      {
        ...titled(pageTitles.subscriptions),
        name: 'MySubcriptionPage',
        showBottomBar: false,
        deeplinkingPath: 'mysubcription',
        deeplinkingAuth: true,
      },
      () => import('./list/MySubcriptionPage'),
      guard,
    ),
    page(
      { ...titled(pageTitles.subscription), name: 'SubscriptionDetailsPage' },
      () => import('./detail/SubscriptionDetailsPage'),
      guard,
    ),
    page(
      { ...titled(pageTitles.deliveryFrequency), name: 'DeliveryFrequencyPage' },
      () => import('./frequency/DeliveryFrequencyPage'),
    ),
    page({ ...titled(pageTitles.help), name: 'NeedHelpPage' }, () => import('./help/NeedHelpPage')),
    page(
      { ...titled(pageTitles.paymentMethods), name: 'PaymentsMethodsPage', showBottomBar: true },
      () => import('./payment-card/PaymentsMethodsPage'),
    ),
    page(
      { ...titled(pageTitles.cancelSubscription), name: 'SubscriptionCancelPage' },
      () => import('./cancellation/SubscriptionCancelPage'),
    ),
    page({ ...sheet, name: 'SubscriptionBottomSheet' }, () => import('./sheet/SubscriptionBottomSheet')),
    page({ name: 'SubscriptionOnboarding', navigation: Overlay }, () =>
      import('./onboarding/OnboardingPages').then(module => module.SubscriptionOnboardingPage),
    ),
    page({ name: 'SubscriptionOnboardingPbm', navigation: Overlay }, () =>
      import('./onboarding/OnboardingPages').then(module => module.SubscriptionOnboardingPbmPage),
    ),
    page({ name: 'SubscriptionOnboardingBenvira', navigation: Overlay }, () =>
      import('./onboarding/OnboardingPages').then(module => module.SubscriptionOnboardingBenviraPage),
    ),
    page(
      {
        ...titled(pageTitles.editProducts),
        name: 'EditProductsPage',
        // Changes that aren't saved are asked about first.
        screenOptions: { gestureEnabled: false },
      },
      () => import('./products/EditProductsPage'),
    ),
    page(
      { ...titled(pageTitles.subscribe), name: 'CustomizeSubscriptionPage' },
      () => import('./customize/CustomizeSubscriptionPage'),
    ),
    page(
      { ...titled(pageTitles.subscribeWithDiscount), name: 'CustomizeSubscriptionPbmPage' },
      () => import('./customize/CustomizeSubscriptionPbmPage'),
    ),
    page({ ...sheet, name: 'TermsAndConditions' }, () => import('./terms/TermsAndConditions')),
    page({ ...sheet, name: 'PrivacyNotice' }, () =>
      inSheet(import('~/app/components/privacy-notice').then(module => module.PrivacyNotice)),
    ),
    page({ ...sheet, name: 'SubscriptionCustomizeBottomSheet' }, () =>
      inSheet(
        import('./customize/SubscriptionCustomizeBottomSheet').then(
          module => module.SubscriptionCustomizeBottomSheet,
        ),
      ),
    ),
    page({ ...sheet, name: 'PbmDiscountErrorBottomSheet' }, () =>
      inSheet(
        import('./customize/PbmDiscountErrorBottomSheet').then(module => module.PbmDiscountErrorBottomSheet),
      ),
    ),
    page({ name: 'SubscriptionAddProducts', navigation: Overlay }, () =>
      import('./products/search/SubscriptionAddProductsPage').then(
        module => module.SubscriptionAddProductsPage,
      ),
    ),
    page(
      { ...titled(pageTitles.help), name: 'SubscriptionFAQPage' },
      () => import('./questions/SubscriptionFAQPage'),
    ),
    page(
      { ...titled(pageTitles.customizeSubscription), name: 'SubscriptionPersonalizationPage' },
      () => import('./personalization/SubscriptionPersonalizationPage'),
    ),
  ],
};
