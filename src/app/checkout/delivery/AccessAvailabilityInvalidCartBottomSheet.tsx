import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { Container } from '~/app/core/container';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { fillZipCode, RegionSheet } from './RegionSheet';

export interface InvalidCartParams {
  zipCode: string;
  handleGoBackToCart: () => void;
}

/** The cart has products that can't be brought to the postal code. */
export function AccessAvailabilityInvalidCartBottomSheet({
  route,
}: PageProps<'AccessAvailabilityInvalidCartBottomSheet'>) {
  const { params, key } = route;
  if (!params) return null;
  const texts = Localized.strings.accessAvailability.checkout.invalidCartBottomSheet;
  return (
    <RegionSheet
      routeKey={key}
      problem="invalidCart"
      texts={texts}
      text={texts.text}
      subText={fillZipCode(texts.subText, params.zipCode)}
      onGoOn={() => {
        Container.get(AccessAvailabilityProvider).setState({ submitInvalidCart: true });
        params.handleGoBackToCart();
      }}
    />
  );
}
