import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { fillZipCode, RegionSheet } from './RegionSheet';

export interface AddressNotFoundParams {
  zipCode: string;
  handleCreateAddress: () => void;
}

/** None of the customer's addresses has the postal code for which the cart was checked. */
export class AccessAvailabilityAddressNotFoundBottomSheet extends AppPageComponent<
  PageProps<AddressNotFoundParams>
> {
  override render() {
    const { params, key } = this.props.route;
    if (!params) return null;
    const texts = Localized.strings.accessAvailability.checkout.adjustAdressBottomSheet;
    return (
      <RegionSheet
        routeKey={key}
        screenName="/bottom_sheet_address_adjustment"
        texts={texts}
        text={fillZipCode(texts.text, params.zipCode)}
        cancelEvent={ANALYTICS_STRINGS.ACCESS_AVAILABILITY.BOTTOM_SHEET_ADDRESS_NOT_FOUND_CANCEL}
        onGoOn={params.handleCreateAddress}
      />
    );
  }
}
