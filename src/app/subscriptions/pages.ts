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

const { Overlay } = AppPageNavigationType;
const sheet = { navigation: Overlay, topBar: { statusBarWithOverlay: true } };

export const SubscriptionNavigation: PageList = {
  register: () => [
    page({ ...sheet, name: 'SubscriptionBottomSheet' }, () =>
      import('./sheet/SubscriptionBottomSheet').then(module => module.SubscriptionBottomSheet),
    ),
  ],
};
