import { Container } from '~/app/core/container';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';

/** Lets the customer say where all products of the subscription cart go. */
export function chooseAddress(selectedAddress?: Address, onChange?: (address?: Address) => void): void {
  function handleAddressTap(chosen?: Address) {
    onChange?.(chosen);
    Container.get(SubscriptionCartProvider).setAddress(chosen);
    if (!chosen) return;
    const { addressMessage: message, icon } = Localized.strings.subscriptions.edit.updateSuccess;
    const look = { type: FlashMessageType.Success, typeOfLayout: FlashMessageLayoutType.MODERN };
    FlashMessageService.show({ message, icon, ...look });
  }
  Navigation.push('NewAddressListPage', {
    from: 'customize-subscription',
    selectedAddress,
    onAddressTap: handleAddressTap,
    onCreateAddressSuccess: created => {
      handleAddressTap(created);
      Navigation.dismissOverlay();
      void Container.get(UserProvider).getUserAddress();
    },
  });
}
