import { headerParts } from '~/app/components/header';
import { LoginGuard } from '~/app/components/login-guard';
import { Navigation } from '~/app/core/navigation';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { AddressCreateParams } from './form/AddressCreatePage';
import type { AddressUpdateParams } from './form/AddressUpdatePage';
import type { AddressZipCodeParams } from './form/AddressZipCodePage';
import type { DuplicateAddressParams } from './form/DuplicateAddressInfoPage';
import type { HintParams } from './hint/HintPage';
import type { AddressMenuParams } from './list/AddressMenuBottomSheet';
import type { DeleteAddressParams } from './list/DeleteAddressBottomSheet';
import type { AddressListParams } from './list/NewAddressListPage';
import type { AddressAdjustmentParams } from './place/BottomSheetGlobalAddressAdjustment';
import { GlobalAddress } from './place/GlobalAddress';

declare module '~/app/core/page' {
  interface Pages {
    AddressCreatePage: AddressCreateParams;
    AddressUpdatePage: AddressUpdateParams;
    AddressZipCodePage: AddressZipCodeParams;
    AddressFormBottomSheet: undefined;
    DuplicateAddressInfoPage: DuplicateAddressParams;
    AddressListPage: AddressListParams | undefined;
    NewAddressListPage: AddressListParams | undefined;
    NewAddressListPageWithBottom: AddressListParams | undefined;
    AddressMenuBottomSheet: AddressMenuParams;
    DeleteAddressBottomSheet: DeleteAddressParams;
    DeleteSubscriptionAddressBottomSheet: undefined;
    HintPage: HintParams;
    BottomSheetGlobalAddress: undefined;
    BottomSheetGlobalAddressAdjustment: AddressAdjustmentParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const titled = (text: string) => ({ navigation: Stack, topBar: { title: { text } } });
const overlay = { navigation: Overlay, topBar: { statusBarWithOverlay: true } };
const guard = LoginGuard({ popOnUnauthorized: true });
const formGuard = LoginGuard({ popOnUnauthorized: true, keepsInput: true });

const loadList = async () => (await import('./list/NewAddressListPage')).NewAddressListPage;
const list = { ...titled(pageTitles.addresses), deeplinkingAuth: true };

export const AddressNavigation: PageList = {
  register: () => [
    page(
      { ...titled(pageTitles.newAddress), name: 'AddressCreatePage', deeplinkingAuth: true },
      () => import('./form/AddressCreatePage'),
      formGuard,
    ),
    page(
      {
        name: 'AddressUpdatePage',
        navigation: Stack,
        topBar: {
          title: { text: pageTitles.editAddress },
          onTapTrailedEvent: () => Navigation.showOverlay('AddressFormBottomSheet'),
        },
        // Changes that aren't saved are asked about first.
        screenOptions: { gestureEnabled: false },
      },
      () => import('./form/AddressUpdatePage'),
    ),
    page({ ...overlay, name: 'AddressFormBottomSheet' }, () => import('./form/AddressFormBottomSheet')),
    page({ ...list, name: 'AddressListPage', showBottomBar: true }, loadList, guard),
    page({ ...list, name: 'NewAddressListPage' }, loadList, guard),
    page({ ...list, name: 'NewAddressListPageWithBottom', showBottomBar: true }, loadList, guard),
    page({ ...overlay, name: 'AddressMenuBottomSheet' }, () => import('./list/AddressMenuBottomSheet')),
    page({ ...overlay, name: 'DeleteAddressBottomSheet' }, () => import('./list/DeleteAddressBottomSheet')),
    page({ ...overlay, name: 'DeleteSubscriptionAddressBottomSheet' }, async () => {
      const { withSheet } = await import('~/app/subscriptions/shared');
      const { DeleteSubscriptionAddressBottomSheet } = await import(
        './list/DeleteSubscriptionAddressBottomSheet'
      );
      return withSheet(DeleteSubscriptionAddressBottomSheet);
    }),
    page(
      { ...titled(pageTitles.newAddress), name: 'AddressZipCodePage', deeplinkingAuth: true },
      () => import('./form/AddressZipCodePage'),
      formGuard,
    ),
    page(
      { ...titled(pageTitles.newAddress), name: 'DuplicateAddressInfoPage' },
      () => import('./form/DuplicateAddressInfoPage'),
      guard,
    ),
    // It shades all but what it points at by itself.
    page(
      { ...overlay, name: 'HintPage', screenOptions: { cardOverlayEnabled: false } },
      () => import('./hint/HintPage'),
    ),
    page({ ...overlay, name: 'BottomSheetGlobalAddress' }, () => import('./place/BottomSheetGlobalAddress')),
    page(
      { ...overlay, name: 'BottomSheetGlobalAddressAdjustment' },
      () => import('./place/BottomSheetGlobalAddressAdjustment'),
    ),
  ],
};

headerParts.setState({ GlobalAddress });
