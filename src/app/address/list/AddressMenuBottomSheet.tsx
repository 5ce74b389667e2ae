import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { MenuItem } from '~/app/components/menu-item';
import { Container } from '~/app/core/container';
import { showError } from '~/app/core/messages';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';
import { DeleteSubscriptionAddressBottomSheet } from './DeleteSubscriptionAddressBottomSheet';

export interface AddressMenuParams {
  address: Address;
  /** How many addresses the customer has. */
  addressQtdy: number;
  /** What the list is open for. */
  from?: string;
  subscriptionId?: number;
  subscriptionAddress?: Address | null;
  /** The subscription is delivered here already. */
  isCurrentAddress?: boolean;
  /** Tells that an address is being changed, or could not be. */
  handleLoading: (isLoading: boolean) => void;
  /** Takes the address when it was changed. */
  handleRefreshAddressList: (changed?: Address) => void;
  handleSubscriptionBottomsheet?: (address: Address) => void;
}

function Menu({ params, routeKey }: { params: AddressMenuParams; routeKey: string }) {
  const { address, addressQtdy, from, handleLoading, handleRefreshAddressList } = params;
  const { subscriptionId, subscriptionAddress, isCurrentAddress } = params;
  const isOfSubscription = from === 'subscription' || from === 'customize-subscription';
  const texts = Localized.strings.addressMenu;
  const close = useClosePage();

  function edit(asDefault = false) {
    addressEvents.editChosen();
    void Navigation.openInPlaceOf(routeKey, () =>
      Navigation.showModal('AddressUpdatePage', {
        address,
        asDefault,
        from,
        subscriptionId,
        subscriptionAddress,
        handleUpdateSuccess: handleRefreshAddressList,
        handleDeleteSuccess: () => handleRefreshAddressList(),
      }),
    );
  }
  function remove() {
    addressEvents.removalChosen();
    if (address.isInActiveSubscription) {
      const children = <DeleteSubscriptionAddressBottomSheet />;
      void Navigation.openInPlaceOf(routeKey, () =>
        Navigation.showOverlay('SubscriptionBottomSheet', { children }),
      );
      return;
    }
    const next = {
      address,
      addressQtdy,
      handleLoading,
      handleDeleteSuccess: () => handleRefreshAddressList(),
    };
    void Navigation.openInPlaceOf(routeKey, () => Navigation.showOverlay('DeleteAddressBottomSheet', next));
  }
  /** One that lacks something is completed first. */
  function setAsDefault() {
    if (address.hasAdjustment) {
      edit(true);
      return;
    }
    close();
    const onError = ({ message }: Error) => {
      handleLoading(false);
      showError(message);
    };
    void Container.get(UserProvider).updateAddress(
      () => handleLoading(true),
      () => handleRefreshAddressList(),
      onError,
      { isDefault: true },
      String(address.id),
    );
  }
  function setToSubscription() {
    close();
    params.handleSubscriptionBottomsheet?.(address);
  }
  return (
    <BottomSheet hideDragIndicator showCloseButton onClose={close}>
      <View style={{ paddingBottom: 16 }}>
        <MenuItem icon="icon.custom.vatro-icon.zqicon-edit" onTap={() => edit()}>
          {texts.edit}
        </MenuItem>
        {!isOfSubscription && (
          <MenuItem icon="icon.custom.vatro-icon.zqicon-delete" onTap={remove}>
            {texts.remove}
          </MenuItem>
        )}
        {!isOfSubscription && !address.isDefault && (
          <MenuItem icon="icon.custom.vatro-icon.zqicon-star-outline" onTap={setAsDefault}>
            {texts.setAsDefault}
          </MenuItem>
        )}
        {isOfSubscription && !isCurrentAddress && (
          <MenuItem
            icon="icon.custom.calendarAddress"
            iconColor={tokens.colorSubscription500}
            onTap={setToSubscription}
          >
            {texts.setToSubscription}
          </MenuItem>
        )}
      </View>
    </BottomSheet>
  );
}

/** What can be done with one of the customer's addresses. */
export const AddressMenuBottomSheet = ({ route: { params, key } }: PageProps<'AddressMenuBottomSheet'>) =>
  params ? <Menu params={params} routeKey={key} /> : null;
