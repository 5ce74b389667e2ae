import { LoginGuard } from '~/app/account';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type {
  SubscriptionDeliveryFrequency,
  SubscriptionProduct,
  SubscriptionTracking,
} from './data/SubscriptionRecord';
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
    SubscriptionPersonalizationPage: OfSubscription & {
      subscriptionName: string;
      tracking?: SubscriptionTracking | null;
    };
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
  ],
};
