import { LoginGuard } from '~/app/account';
import { headerParts } from '~/app/components/header';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { AddressCreateParams } from './form/AddressCreatePage';
import type { AddressUpdateParams } from './form/AddressUpdatePage';
import type { AddressZipCodeParams } from './form/AddressZipCodePage';
import type { DuplicateAddressParams } from './form/DuplicateAddressInfoPage';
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
    DuplicateAddressInfoPage: DuplicateAddressParams;
    AddressListPage: AddressListParams | undefined;
    NewAddressListPage: AddressListParams | undefined;
    NewAddressListPageWithBottom: AddressListParams | undefined;
    AddressMenuBottomSheet: AddressMenuParams;
    DeleteAddressBottomSheet: DeleteAddressParams;
    BottomSheetGlobalAddress: undefined;
    BottomSheetGlobalAddressAdjustment: AddressAdjustmentParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const titled = (text: string) => ({ navigation: Stack, topBar: { title: { text } } });
const overlay = { navigation: Overlay, topBar: { statusBarWithOverlay: true } };
const guard = LoginGuard({ popOnUnauthorized: true });

const loadList = () => import('./list/NewAddressListPage').then(module => module.NewAddressListPage);
const list = { ...titled('Meus endereços'), deeplinkingAuth: true };

export const AddressNavigation: PageList = {
  register: () => [
    page(
      { ...titled('Novo endereço'), name: 'AddressCreatePage', deeplinkingAuth: true },
      () => import('./form/AddressCreatePage').then(module => module.AddressCreatePage),
      guard,
    ),
    page(
      { ...titled('Editar endereço'), name: 'AddressUpdatePage' },
      () => import('./form/AddressUpdatePage').then(module => module.AddressUpdatePage),
      guard,
    ),
    page({ ...list, name: 'AddressListPage', showBottomBar: true }, loadList, guard),
    page({ ...list, name: 'NewAddressListPage' }, loadList, guard),
    page({ ...list, name: 'NewAddressListPageWithBottom', showBottomBar: true }, loadList, guard),
    page({ ...overlay, name: 'AddressMenuBottomSheet' }, () =>
      import('./list/AddressMenuBottomSheet').then(module => module.AddressMenuBottomSheet),
    ),
    page({ ...overlay, name: 'DeleteAddressBottomSheet' }, () =>
      import('./list/DeleteAddressBottomSheet').then(module => module.DeleteAddressBottomSheet),
    ),
    page(
      { ...titled('Novo endereço'), name: 'AddressZipCodePage', deeplinkingAuth: true },
      () => import('./form/AddressZipCodePage').then(module => module.AddressZipCodePage),
      guard,
    ),
    page(
      { ...titled('Novo endereço'), name: 'DuplicateAddressInfoPage' },
      () => import('./form/DuplicateAddressInfoPage').then(module => module.DuplicateAddressInfoPage),
      guard,
    ),
    page({ ...overlay, name: 'BottomSheetGlobalAddress' }, () =>
      import('./place/BottomSheetGlobalAddress').then(module => module.BottomSheetGlobalAddress),
    ),
    page({ ...overlay, name: 'BottomSheetGlobalAddressAdjustment' }, () =>
      import('./place/BottomSheetGlobalAddressAdjustment').then(
        module => module.BottomSheetGlobalAddressAdjustment,
      ),
    ),
  ],
};

headerParts.setState({ GlobalAddress });
