import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import { lendCart } from './lendCart';
import type { CartParams } from './page/CartPage';
import type { SheetParams } from './region/BottomSheetAccessAvailability';

declare module '~/app/core/page' {
  interface Pages {
    CartPage: CartParams;
    BottomSheetAccessAvailability: SheetParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;

lendCart();

export const CartNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'CartPage',
        navigation: Stack,
        isPublic: true,
        topBar: { title: { text: pageTitles.cart } },
        deeplinkingPath: 'cart',
        deeplinkingParse: { sku: String, controlled: String },
        deeplinkingAuth: true,
      },
      () => import('./page/CartPage'),
    ),
    page(
      { name: 'BottomSheetAccessAvailability', navigation: Overlay },
      () => import('./region/BottomSheetAccessAvailability'),
    ),
  ],
};
