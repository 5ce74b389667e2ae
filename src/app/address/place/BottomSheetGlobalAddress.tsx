import { Announced } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body, H3 } from '~/app/components/typography';
import { GlobalAddressProvider, type SelectedAddress, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { Navigation, toAddresses, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type FoundAddress, ZipCodeSearchComponent } from '../form/ZipCodeSearchComponent';
import { AddressCard } from '../list/AddressCard';
import { findAddressAt } from './findAddressAt';
import { placeEvents } from './placeEvents';

function select(address: SelectedAddress, sheet: string): void {
  Container.get(GlobalAddressProvider).setSelectedAddress(address).catch(captureException);
  placeEvents.chosen(address);
  Navigation.close(sheet);
}

/** Lets the customer type a postal code, and take its address. */
function PostalCodeSearch({ sheet }: { sheet: string }) {
  const [found, setFound] = useState<FoundAddress>();
  const address = found && { ...found, uf: found.uf || found.state, name: found.street };
  const type = SelectedAddressType.ZIPCODE_SEARCH;
  return (
    <>
      <ZipCodeSearchComponent onzipcodesearchresult={setFound} />
      {address && (
        <>
          <H3 mb>{Localized.strings.globalAddress.bottomSheet.addressList.labelAddressFound}</H3>
          <AddressCard
            globalAddress
            showSelection
            address={address}
            onTap={() => select({ ...address, type }, sheet)}
          />
        </>
      )}
    </>
  );
}

/** Takes the address where the phone is, and shows it for as long as it counts. */
function MyLocation({ sheet }: { sheet: string }) {
  const [isLocating, setLocating] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  async function locate() {
    setLocating(true);
    setFailed(false);
    const { location } = await Container.get(LocationProvider).getLocation(true);
    const address = location && (await findAddressAt(location));
    setLocating(false);
    setFailed(!address?.zipCode);
    const type = SelectedAddressType.USER_LOCATION;
    // Who has closed the sheet meanwhile has chosen otherwise, or not at all.
    if (address?.zipCode && Navigation.isOpen(sheet)) select({ ...address, type }, sheet);
  }
  const selected = useContainer(GlobalAddressProvider, state => state.selectedAddress);
  const { myLocation, activateLocation } = Localized.strings.globalAddress.location;
  return (
    <>
      {selected?.type === SelectedAddressType.USER_LOCATION && (
        <>
          <VSeparator small />
          <H3 mb>{myLocation}</H3>
          <AddressCard
            globalAddress
            showSelection
            isSelected
            address={selected}
            onTap={() => Navigation.close(sheet)}
          />
        </>
      )}
      <LinkButton text={activateLocation} disabled={isLocating} onTap={() => void locate()} />
      {hasFailed && (
        <Announced>
          <View>
            <Body type="alert">{Localized.strings.buyAndPickUp.askActiveUserLocation.failed}</Body>
          </View>
        </Announced>
      )}
    </>
  );
}

function MyAddresses({ sheet }: { sheet: string }) {
  const variables = { primaryAddressFirst: true };
  const { data, error, retry } = useQuery('address', variables, { fetchPolicy: 'no-cache' });
  const selected = useContainer(GlobalAddressProvider, state => state.selectedAddress);
  const addresses = data?.addresses ?? [];
  const { addressList, myAddresses } = Localized.strings.globalAddress.bottomSheet;
  const type = SelectedAddressType.USER_ADDRESS;
  if (error) {
    return (
      <Announced>
        <View>
          <Body type="alert">{addressList.failed}</Body>
          <LinkButton text={Localized.strings.placeholder.error.button} onTap={() => void retry()} />
        </View>
      </Announced>
    );
  }
  if (addresses.length === 0) return null;
  return (
    <>
      <H3 mb>{addressList.labelListAddress}</H3>
      <View {...addTestId(Localized.strings.automationTestId.addressList)}>
        {addresses.map(address => (
          <AddressCard
            key={address.id}
            globalAddress
            showSelection
            isSelected={selected?.type === type && selected.id === address.id}
            address={address}
            onTap={() => select({ ...address, type }, sheet)}
          />
        ))}
      </View>
      <LinkButton
        text={myAddresses}
        onTap={() => void Navigation.openInPlaceOf(sheet, () => toAddresses()?.())}
      />
    </>
  );
}

/** Asks where the customer wants to be served. */
export function BottomSheetGlobalAddress({ route: { key } }: PageProps) {
  const isLogged = useContainer(UserProvider, state => Boolean(state.user));
  const close = useClosePage();
  return (
    <BottomSheet title={Localized.strings.globalAddress.bottomSheet.title} onClose={close}>
      <View style={{ padding: 16 }}>
        <PostalCodeSearch sheet={key} />
        <MyLocation sheet={key} />
        {isLogged && <MyAddresses sheet={key} />}
      </View>
    </BottomSheet>
  );
}
