import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { type Address, UserProvider } from '~/app/core/session';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { addressEvents } from './addressEvents';

/** The default address, the selected one and that of the next subscription follow the address book. */
export function followBook(addresses: readonly Address[]): void {
  addressEvents.counted(addresses.length);
  const session = Container.get(UserProvider);
  const selection = Container.get(GlobalAddressProvider);
  const byDefault = addresses.find(({ isDefault }) => isDefault) ?? addresses[0] ?? null;
  session.setDefaultAddress(byDefault);
  const subscriptions = Container.get(SubscriptionCartProvider);
  const subscribed = subscriptions.getAddress();
  if (subscribed) subscriptions.setAddress(addresses.find(({ id }) => id === subscribed.id));
  const selected = selection.getSelectedAddress();
  if (selected?.type !== SelectedAddressType.USER_ADDRESS) return;
  const current = addresses.find(({ id }) => id === selected.id);
  const change = current
    ? selection.setSelectedAddress({ ...current, type: SelectedAddressType.USER_ADDRESS })
    : selection.clearGlobalAddress().then(() => session.setHasAddressDefault());
  change.catch(captureException);
}
