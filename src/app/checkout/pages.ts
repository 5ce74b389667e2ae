import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { ActivateBenefitParams } from './benefit/ActivateBenefitBottomSheet';
import type { AddressNotFoundParams } from './delivery/AccessAvailabilityAddressNotFoundBottomSheet';
import type { InvalidCartParams } from './delivery/AccessAvailabilityInvalidCartBottomSheet';
import type { ReceiveAtHomeParams } from './delivery/ReceiveAtHomeBottomSheet';
import type { WarningWeightParams } from './delivery/WarningWeightBottomSheet';
import type { CheckoutParams } from './page/CheckoutPage';
import type { CheckoutSuccessParams } from './success/CheckoutSuccessPage';

declare module '~/app/core/page' {
  interface Pages {
    ActivateBenefitBottomSheet: ActivateBenefitParams;
    CheckoutPage: CheckoutParams | undefined;
    CheckoutSuccessPage: CheckoutSuccessParams;
    ReceiveAtHomeBottomSheet: ReceiveAtHomeParams;
    WarningWeightBottomSheet: WarningWeightParams;
    AccessAvailabilityAddressNotFoundBottomSheet: AddressNotFoundParams;
    AccessAvailabilityInvalidCartBottomSheet: InvalidCartParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const overlay = { navigation: Overlay, topBar: { statusBarWithOverlay: true } };

export const CheckoutNavigation: PageList = {
  register: () => [
    page(
      { name: 'CheckoutPage', navigation: Stack, topBar: { title: { text: pageTitles.checkout } } },
      () => import('./page/CheckoutPage'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
    page(
      {
        name: 'CheckoutSuccessPage',
        navigation: Stack,
        topBar: {
          title: { text: pageTitles.checkoutSuccess },
          leftButtons: [{ id: 'closeOrBack', icon: 'icon.atomic.close' }],
        },
      },
      () => import('./success/CheckoutSuccessPage'),
    ),
    page(
      { ...overlay, name: 'ActivateBenefitBottomSheet' },
      () => import('./benefit/ActivateBenefitBottomSheet'),
    ),
    page(
      { ...overlay, name: 'ReceiveAtHomeBottomSheet' },
      () => import('./delivery/ReceiveAtHomeBottomSheet'),
    ),
    page(
      { ...overlay, name: 'WarningWeightBottomSheet' },
      () => import('./delivery/WarningWeightBottomSheet'),
    ),
    page(
      { ...overlay, name: 'AccessAvailabilityAddressNotFoundBottomSheet' },
      () => import('./delivery/AccessAvailabilityAddressNotFoundBottomSheet'),
    ),
    page(
      { ...overlay, name: 'AccessAvailabilityInvalidCartBottomSheet' },
      () => import('./delivery/AccessAvailabilityInvalidCartBottomSheet'),
    ),
  ],
};
