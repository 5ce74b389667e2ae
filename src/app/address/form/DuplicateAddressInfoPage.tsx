import { CardInformative } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Root } from '~/app/components/layout';
import { Body, Title } from '~/app/components/typography';
import { addTestId, formatNewAddress } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';
import type { AddressCreateParams } from './AddressCreatePage';

export interface DuplicateAddressParams extends AddressCreateParams {
  existingAddress: Address;
  handleAddressTap?: (address: Address) => void;
}

/** Only a purchase goes on with the address that is there; the others have a list to choose it from. */
const isForPurchase = ({ from }: DuplicateAddressParams) => from === 'checkout';

function leave(params: DuplicateAddressParams, page: string): void {
  if (!Navigation.close(page)) return;
  const isUsed = isForPurchase(params);
  if (isUsed) addressEvents.knownOneUsed();
  else addressEvents.knownOneKept();
  if (params.previous) Navigation.close(params.previous);
  if (isUsed) params.handleAddressTap?.(params.existingAddress);
}

function goOn(params: DuplicateAddressParams, page: string): void {
  addressEvents.addedBesideKnownOne();
  const { existingAddress, handleAddressTap, ...next } = params;
  void Navigation.openInPlaceOf(page, () => Navigation.showModal('AddressCreatePage', next));
}

/** The customer has an address with this postal code already. */
export function DuplicateAddressInfoPage({ route: { params, key } }: PageProps<'DuplicateAddressInfoPage'>) {
  if (!params) return null;
  const texts = Localized.strings.addressCreate.duplicateAddressInfo;
  const ids = Localized.strings.automationTestId.addressCreate.duplicateAddressInfo;
  const leaving = isForPurchase(params) ? 'buttonUseThisAddress' : 'exitButtonWithoutSaving';
  return (
    <Root>
      <View style={{ flex: 1, justifyContent: 'center', gap: 16, padding: 16 }}>
        <View style={{ alignItems: 'center' }}>
          <AssetImage value="image.custom.duplicateAddressInfo" size="xlarge" />
        </View>
        <Title center>{texts.title}</Title>
        <Body center>{texts.description}</Body>
        <CardInformative
          fullWidth
          iconName="zqicon-location"
          label={formatNewAddress(params.existingAddress)}
          numberOfLabelLines={4}
        />
        <Button.CallToAction
          expanded
          text={texts[leaving]}
          onTap={() => leave(params, key)}
          {...addTestId(ids[leaving])}
        />
        <Button.Text
          expanded
          text={texts.registerNewAddress}
          onTap={() => goOn(params, key)}
          {...addTestId(ids.registerNewAddress)}
        />
      </View>
    </Root>
  );
}
