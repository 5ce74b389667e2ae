import { CardInformative } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Root } from '~/app/components/layout';
import { Body, Title } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId, formatNewAddress } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { AddressCreateParams } from './AddressCreatePage';

export interface DuplicateAddressParams extends AddressCreateParams {
  existingAddress: Address;
  handleAddressTap?: (address: Address) => void;
}

const events = ANALYTICS_STRINGS.DUPLICATE_ADDRESS_INFO;
/** Only a purchase goes on with the address that is there; the others have a list to choose it from. */
const isForPurchase = ({ from }: DuplicateAddressParams) => from === 'checkout';
const report = (event: string) => Container.get(AnalyticsService).sendEvent(event);

/** The customer has an address with this postal code already. */
export class DuplicateAddressInfoPage extends AppPageComponent<PageProps<DuplicateAddressParams>> {
  override render() {
    const { params } = this.props.route;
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
            onTap={this.leave}
            {...addTestId(ids[leaving])}
          />
          <Button.Text
            expanded
            text={texts.registerNewAddress}
            onTap={this.goOn}
            {...addTestId(ids.registerNewAddress)}
          />
        </View>
      </Root>
    );
  }

  private leave = (): void => {
    const { params, key } = this.props.route;
    if (!params || !Navigation.close(key)) return;
    const isUsed = isForPurchase(params);
    report(isUsed ? events.USE_DUPLICATE_ADDRESS : events.EXIT_WITHOUT_SAVING_ADDRESS);
    if (params.previous) Navigation.close(params.previous);
    if (isUsed) params.handleAddressTap?.(params.existingAddress);
  };

  private goOn = (): void => {
    const { params, key } = this.props.route;
    if (!params) return;
    report(events.REGISTER_NEW_ADDRESS);
    const { existingAddress, handleAddressTap, ...next } = params;
    void Navigation.openInPlaceOf(key, () => Navigation.showModal('AddressCreatePage', next));
  };
}
