import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { fillZipCode, RegionSheet } from './RegionSheet';

export interface AddressNotFoundParams {
  zipCode: string;
  handleCreateAddress: () => void;
}

/** None of the customer's addresses has the postal code for which the cart was checked. */
export function AccessAvailabilityAddressNotFoundBottomSheet({
  route,
}: PageProps<'AccessAvailabilityAddressNotFoundBottomSheet'>) {
  const { params, key } = route;
  if (!params) return null;
  const texts = Localized.strings.accessAvailability.checkout.adjustAdressBottomSheet;
  return (
    <RegionSheet
      routeKey={key}
      problem="addressNotFound"
      texts={texts}
      text={fillZipCode(texts.text, params.zipCode)}
      onGoOn={params.handleCreateAddress}
    />
  );
}
