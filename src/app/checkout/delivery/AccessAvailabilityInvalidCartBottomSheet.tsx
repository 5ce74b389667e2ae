import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { fillZipCode, RegionSheet } from './RegionSheet';

export interface InvalidCartParams {
  zipCode: string;
  handleGoBackToCart: () => void;
}

/** The cart has products that can't be brought to the postal code. */
export class AccessAvailabilityInvalidCartBottomSheet extends AppPageComponent<PageProps<InvalidCartParams>> {
  override render() {
    const { params, key } = this.props.route;
    if (!params) return null;
    const texts = Localized.strings.accessAvailability.checkout.invalidCartBottomSheet;
    const events = ANALYTICS_STRINGS.ACCESS_AVAILABILITY;
    return (
      <RegionSheet
        routeKey={key}
        screenName="/bottom_sheet_invalid_cart"
        texts={texts}
        text={texts.text}
        subText={fillZipCode(texts.subText, params.zipCode)}
        goOnEvent={events.BOTTOM_SHEET_INVALID_CART_BACK_TO_CART}
        cancelEvent={events.BOTTOM_SHEET_INVALID_CART_CANCEL}
        onGoOn={() => {
          Container.get(AccessAvailabilityProvider).setState({ submitInvalidCart: true });
          params.handleGoBackToCart();
        }}
      />
    );
  }
}
