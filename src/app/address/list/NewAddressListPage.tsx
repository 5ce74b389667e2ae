import { useEffect, useEffectEvent, useState } from 'react';
import { ActionFooter } from '~/app/components/action-footer';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { handleAddressAdjustment } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useOnReturn, useQuery } from '~/app/core/query';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { COMPONENTS_CONSTANTS, confirmForSubscription } from '~/app/subscriptions/shared';
import { addressEvents } from '../addressEvents';
import { followBook } from '../followBook';
import { AddressCard } from './AddressCard';
import { AddressList } from './AddressList';
import { AddressError, EmptyAddress } from './GenericIllustration';
import { ShimmerAddressCard } from './ShimmerAddressCard';

export interface AddressListParams {
  /**
   * "checkout" and "customize-subscription" choose an address, "subscription" changes that of a subscription; without
   * it the customer keeps their book.
   */
  from?: string;
  selectedAddress?: Address;
  /** Also told when the selected address has changed or gone, and of nothing when no address is left. */
  onAddressTap?: (address?: Address) => void;
  onCreateAddressSuccess?: (address: Address) => void;
  subscriptionId?: number;
  /** Where that subscription is delivered when the page opens. */
  subscriptionAddress?: Address | null;
}

/** The address that the page's opener has; when it goes, another takes its place there too. */
function useSelected({ selectedAddress, onAddressTap }: AddressListParams) {
  const [selected, setSelected] = useState(
    () => selectedAddress ?? Container.get(UserProvider).state.defaultAddress,
  );
  function followSelected(addresses: readonly Address[]) {
    const [first] = addresses;
    const isGone = selected && !addresses.some(({ id }) => id === selected.id);
    if (isGone) setSelected(first);
    if (isGone || !first) onAddressTap?.(first);
  }
  return { selected, followSelected };
}

/** The customer's address book, which also hands an address to whoever needs one. */
export function NewAddressListPage({ route: { params = {}, key } }: PageProps<'NewAddressListPage'>) {
  const { from, onAddressTap, onCreateAddressSuccess, subscriptionId } = params;
  const answer = useQuery(
    'address',
    { primaryAddressFirst: true },
    { fetchPolicy: 'no-cache', keepsLast: true },
  );
  const addresses = answer.data?.addresses?.map(address => ({
    ...address,
    hasAdjustment: handleAddressAdjustment(address),
  }));
  const isItsOwn = ({ subscriptions }: Address) =>
    subscriptions.some(({ id }) => String(id) === String(subscriptionId));
  // It may have got another one here.
  const subscriptionAddress = addresses?.find(isItsOwn) ?? params.subscriptionAddress;
  /** An answer without a list says nothing of the book. */
  const hasFailed = !addresses && Boolean(answer.error || answer.data);
  const { selected, followSelected } = useSelected(params);
  const follow = useEffectEvent(() => {
    if (!addresses) return;
    followBook(addresses);
    followSelected(addresses);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is taken once
  useEffect(() => follow(), [answer.data]);
  const reload = () => void answer.retry();
  const [isChanging, setChanging] = useState(false);
  async function refreshAddresses(changed?: Address) {
    // Whoever has opened the list knows it before the customer is back there.
    if (changed && changed.id === selected?.id) onAddressTap?.(changed);
    await answer.retry();
    setChanging(false);
  }
  const texts = Localized.strings.addressList;

  useVisitEffect(addressEvents.bookOpened);
  useOnReturn(reload);

  function handleItemTap(address: Address) {
    addressEvents.chosen();
    if (onAddressTap && !address.hasAdjustment) {
      Navigation.close(key);
      onAddressTap(address);
    } else {
      Navigation.showModal('AddressUpdatePage', {
        address,
        from,
        subscriptionId,
        subscriptionAddress,
        handleUpdateSuccess: reload,
        handleDeleteSuccess: reload,
      });
    }
  }
  function handleSubscriptionBottomsheet(address: Address) {
    if (from === 'customize-subscription') {
      handleItemTap(address);
      return;
    }
    if (subscriptionId === undefined) return;
    confirmForSubscription({
      subscriptionId,
      strings: COMPONENTS_CONSTANTS.COMPONENTS.ADDRESS_ATTACHMENT,
      data: { addressIdMSCustomers: String(address.id) },
      message: 'addressMessage',
      listKey: key,
    });
  }
  function handleAddressMenu(address: Address) {
    addressEvents.menuOpened();
    Navigation.showOverlay('AddressMenuBottomSheet', {
      address,
      addressQtdy: addresses?.length ?? 0,
      from,
      subscriptionId,
      subscriptionAddress,
      isCurrentAddress: address.id === subscriptionAddress?.id,
      handleLoading: setChanging,
      handleRefreshAddressList: changed => void refreshAddresses(changed),
      handleSubscriptionBottomsheet,
    });
  }
  function handleAddTap() {
    addressEvents.additionBegun();
    const handleSuccess = (created: Address) => {
      if (from === 'checkout') Navigation.close(key);
      onCreateAddressSuccess?.(created);
    };
    Navigation.showModal('AddressZipCodePage', {
      addresses,
      from,
      subscriptionId,
      handleSuccess,
      reloadBook: reload,
      handleAddressTap: onAddressTap && handleItemTap,
    });
  }
  return (
    <Root>
      <LoadingState
        loading={answer.loading || isChanging}
        error={hasFailed}
        data={addresses && addresses.length > 0 && !isChanging}
      >
        <LoadingState.Shimmer>
          <Shimmer style={{ flex: 1, padding: 16 }}>
            <ShimmerAddressCard />
            <ShimmerAddressCard />
            <ShimmerAddressCard />
          </Shimmer>
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <AddressError onTap={reload} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <EmptyAddress>{texts.empty}</EmptyAddress>
        </LoadingState.EmptyState>
        <AddressList
          data={addresses}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <AddressCard
              position={index}
              address={item}
              showSelection={Boolean(onAddressTap)}
              isSelected={item.id === selected?.id}
              onTap={() => handleItemTap(item)}
              onEdit={() => handleAddressMenu(item)}
            />
          )}
        />
      </LoadingState>
      <ActionFooter text={texts.add} onTap={handleAddTap} />
    </Root>
  );
}
