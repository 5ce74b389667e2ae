import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { UnavailableProductsParams } from './adjust/BuyAndPickUpUnavailableProductsModal';
import type { CartChangeParams } from './adjust/ConfirmationChangeCartPage';
import type { StoreConfirmation } from './choice/confirmStore';
import type { PickUpMapParams } from './map/BuyAndPickupMapPage';
import type { PickUpParams } from './page/BuyAndPickUpPage';
import type { RegionSearchParams } from './region/BuyAndPickUpSearchPage';

declare module '~/app/core/page' {
  interface Pages {
    BuyAndPickupMapPage: PickUpMapParams;
    BuyAndPickUpPage: PickUpParams | undefined;
    ConfirmationChangeCartPage: CartChangeParams;
    WhoPickUpPage: StoreConfirmation;
    DataWhoPickUpPage: StoreConfirmation;
    BuyAndPickUpSearchPage: RegionSearchParams;
    BuyAndPickUpUnavailableProductsModal: UnavailableProductsParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const stackPage = { navigation: Stack, topBar: { title: { text: pageTitles.pickUp } } };

export const BuyAndPickUpNavigation: PageList = {
  register: () => [
    page(
      { name: 'BuyAndPickupMapPage', navigation: Stack, topBar: { title: { text: pageTitles.stores } } },
      () => import('./map/BuyAndPickupMapPage'),
    ),
    page({ ...stackPage, name: 'BuyAndPickUpPage' }, () => import('./page/BuyAndPickUpPage')),
    page(
      { ...stackPage, name: 'ConfirmationChangeCartPage' },
      () => import('./adjust/ConfirmationChangeCartPage'),
    ),
    page({ ...stackPage, name: 'WhoPickUpPage' }, () => import('./person/WhoPickUpPage')),
    page({ ...stackPage, name: 'DataWhoPickUpPage' }, () => import('./person/DataWhoPickUpPage')),
    page(
      { name: 'BuyAndPickUpSearchPage', navigation: Stack, topBar: { isVisible: false } },
      () => import('./region/BuyAndPickUpSearchPage'),
    ),
    page(
      {
        name: 'BuyAndPickUpUnavailableProductsModal',
        navigation: Overlay,
        topBar: { statusBarWithOverlay: true },
      },
      () => import('./adjust/BuyAndPickUpUnavailableProductsModal'),
    ),
  ],
};
