import { LoginGuard } from '~/app/account';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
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
    DeliveryFrequencyPage: OfSubscription & {
      tracking?: SubscriptionTracking | null;
      deliveryFrequency: SubscriptionDeliveryFrequency;
    };
    NeedHelpPage: OfSubscription;
    SubscriptionCancelPage: OfSubscription;
    SubscriptionBottomSheet: SubscriptionBottomSheetParams;
    EditProductsPage: OfSubscription & {
      productsFromDetails: SubscriptionProduct[];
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
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const titled = (text: string) => ({ navigation: Stack, topBar: { title: { text } } });
const sheet = { navigation: Overlay, topBar: { statusBarWithOverlay: true } };
const guard = LoginGuard({ popOnUnauthorized: true });

export const SubscriptionNavigation: PageList = {
  register: () => [
    page(
      {
        ...titled('Minhas assinaturas'),
        name: 'MySubcriptionPage',
        showBottomBar: false,
        deeplinkingPath: 'mysubcription',
        deeplinkingAuth: true,
      },
      () => import('./list/MySubcriptionPage').then(module => module.MySubcriptionPage),
      guard,
    ),
    page(
      { ...titled('Assinatura'), name: 'SubscriptionDetailsPage' },
      () => import('./detail/SubscriptionDetailsPage').then(module => module.SubscriptionDetailsPage),
      guard,
    ),
    page({ ...titled('Frequência de Entrega'), name: 'DeliveryFrequencyPage' }, () =>
      import('./frequency/DeliveryFrequencyPage').then(module => module.DeliveryFrequencyPage),
    ),
    page({ ...titled('PaymentsMethodsPage'), name: 'PaymentsMethodsPage', showBottomBar: true }, () =>
      import('./payment-card/PaymentsMethodsPage').then(module => module.PaymentsMethodsPage),
    ),
    page({ ...titled('Cancelar assinatura'), name: 'SubscriptionCancelPage' }, () =>
      import('./cancellation/SubscriptionCancelPage').then(module => module.SubscriptionCancelPage),
    ),
    page(
      {
        ...titled('Editar produtos'),
        name: 'EditProductsPage',
        // Changes that aren't saved are asked about first.
        screenOptions: { gestureEnabled: false },
      },
      () => import('./products/EditProductsPage').then(module => module.EditProductsPage),
    ),
    page({ name: 'TermsAndConditions', navigation: Overlay }, () =>
      import('./terms/TermsAndConditions').then(module => module.TermsAndConditions),
    ),
    page({ name: 'SubscriptionAddProducts', navigation: Overlay }, () =>
      import('./products/search/SubscriptionAddProductsPage').then(
        module => module.SubscriptionAddProductsPage,
      ),
    ),
    page({ ...titled('Ajuda'), name: 'SubscriptionFAQPage' }, () =>
      import('./questions/SubscriptionFAQPage').then(module => module.SubscriptionFAQPage),
    ),
    page({ ...titled('Ajuda'), name: 'NeedHelpPage' }, () =>
      import('./help/NeedHelpPage').then(module => module.NeedHelpPage),
    ),
    page({ ...sheet, name: 'SubscriptionBottomSheet' }, () =>
      import('./sheet/SubscriptionBottomSheet').then(module => module.SubscriptionBottomSheet),
    ),
    page({ ...titled('Personalizar assinatura'), name: 'SubscriptionPersonalizationPage' }, () =>
      import('./personalization/SubscriptionPersonalizationPage').then(
        module => module.SubscriptionPersonalizationPage,
      ),
    ),
    page({ name: 'SubscriptionOnboarding', navigation: Overlay }, () =>
      import('./onboarding/OnboardingPages').then(module => module.SubscriptionOnboardingPage),
    ),
    page({ name: 'SubscriptionOnboardingPbm', navigation: Overlay }, () =>
      import('./onboarding/OnboardingPages').then(module => module.SubscriptionOnboardingPbmPage),
    ),
    page({ name: 'SubscriptionOnboardingBenvira', navigation: Overlay }, () =>
      import('./onboarding/OnboardingPages').then(module => module.SubscriptionOnboardingBenviraPage),
    ),
    page({ ...titled('Assinar produto'), name: 'CustomizeSubscriptionPage' }, () =>
      import('./customize/CustomizeSubscriptionPage').then(module => module.CustomizeSubscriptionPage),
    ),
    page({ ...titled('Assinar com desconto'), name: 'CustomizeSubscriptionPbmPage' }, () =>
      import('./customize/CustomizeSubscriptionPbmPage').then(module => module.CustomizeSubscriptionPbmPage),
    ),
  ],
};
