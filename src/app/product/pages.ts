import { Navigation } from '~/app/core/navigation';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import { commonTheme } from '~/app/core/theme';
import type { ProductDetail } from './ProductDetail';
import type { ProductDetailParams } from './page/ProductDetailStore';

declare module '~/app/core/page' {
  interface Pages {
    ProductDetailPage: ProductDetailParams;
    ProductDescriptionPage: { product?: ProductDetail };
    SellerInfoBottomSheet: { sellerId?: string | null; sellerName?: string | null };
    ZipCodeCheckModal: undefined;
  }
}

const { Overlay, Stack } = AppPageNavigationType;

export const ProductNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ProductDetailPage',
        navigation: Stack,
        isPublic: true,
        topBar: { isVisible: false },
        deeplinkingPath: 'product',
        deeplinkingParams: ['sku', 'skuString', 'ean', 'expiration'],
      },
      () => import('./page/ProductDetailPage'),
    ),
    page(
      {
        name: 'ProductDescriptionPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.productDetail } },
        deeplinkingParams: [],
      },
      () => import('./description/ProductDescriptionPage'),
    ),
    page(
      { name: 'SellerInfoBottomSheet', navigation: Overlay, topBar: { statusBarWithOverlay: true } },
      () => import('./seller/SellerInfoBottomSheet'),
    ),
    page(
      {
        name: 'ZipCodeCheckModal',
        navigation: Stack,
        topBar: {
          background: { color: 'white' },
          rightButtons: [
            {
              id: 'close',
              icon: commonTheme.asset.navBar.close,
              color: commonTheme.searchBar.textColor,
              onTap: Navigation.close,
            },
          ],
        },
      },
      () => import('./shipping/ZipCodeCheckModal'),
    ),
  ],
};
