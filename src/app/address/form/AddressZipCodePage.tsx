import { openAddress } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Root, Scroll, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Title } from '~/app/components/typography';
import { isSameZipCode } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';
import type { AddressCreateParams } from './AddressCreatePage';
import { CrumpledAddressInformation } from './CrumpledAddressInformation';
import { type FoundAddress, ZipCodeSearchComponent } from './ZipCodeSearchComponent';

export interface AddressZipCodeParams
  extends Pick<AddressCreateParams, 'from' | 'handleSuccess' | 'reloadBook' | 'subscriptionId'> {
  /** Takes an address that the customer has already. */
  handleAddressTap?: (address: Address) => void;
  asDefault?: boolean;
  /** Where the postal code may be known already. */
  addresses?: readonly Address[];
}

const SEARCH_PAGE = 'https://buscacepinter.correios.com.br';

function findPostalCode(): void {
  addressEvents.postalCodeUnknown();
  openAddress(SEARCH_PAGE);
}

/** Begins a new address with its postal code. */
export function AddressZipCodePage({ route: { params = {}, key } }: PageProps<'AddressZipCodePage'>) {
  const [found, setFound] = useState<FoundAddress>();
  const { title, unknownZipCode } = Localized.strings.form.address.zipCode;
  const { handleAddressTap, asDefault: isDefault = false, addresses = [], ...creation } = params;

  function goOn() {
    if (!found) return;
    const known = addresses.find(({ zipCode }) => isSameZipCode(zipCode, found.zipCode));
    const uf = found.uf || found.state;
    const next = { ...creation, addressPreLoaded: { ...found, uf, isDefault }, previous: key };
    if (known)
      Navigation.showModal('DuplicateAddressInfoPage', { ...next, handleAddressTap, existingAddress: known });
    else Navigation.showModal('AddressCreatePage', next);
  }
  return (
    <Root>
      <Scroll contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
        <Title>{title}</Title>
        <VSeparator />
        <ZipCodeSearchComponent onzipcodesearchresult={setFound} />
        <LinkButton disableUnderline text={unknownZipCode} onTap={findPostalCode} />
        {found && <CrumpledAddressInformation address={{ ...found, uf: found.uf || found.state }} />}
        <View style={{ flex: 1 }} />
        <Button.CallToAction
          expanded
          text={Localized.strings.general.continue}
          disabled={!found}
          onTap={goOn}
        />
      </Scroll>
    </Root>
  );
}
