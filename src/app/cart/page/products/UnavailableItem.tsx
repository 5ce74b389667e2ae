/*
 * Draws the two parts of a row whose product the region can't get: a header that takes no taps and
 * a footer that says why. They are separate because CartItem shows the header alone when only the
 * price is missing.
 */
import { View } from 'react-native';
import { ProductHeader } from '~/app/components/product-header';
import { Body } from '~/app/components/typography';
import { keepUnits } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { CartProduct } from '../CartProduct';

/** Where the texts beside a product's picture begin. */
const TEXTS_FROM = 64;

/** A product that the customer's region can't get. It doesn't open. */
export const UnavailableHeader = ({ product }: { product: CartProduct }) => (
  <Header>
    <ProductHeader
      title={keepUnits(product.name)}
      description={product.packageQty}
      brandName={product.brand}
      imgUrl={product.image}
    />
  </Header>
);

export const UnavailableFooter = () => (
  <Footer>{Localized.strings.accessAvailability.unavailableForDelivery}</Footer>
);

/**
 * Set on the wrapper, so the picture and the texts fade together.
 */
const Header = styled(View)({ opacity: 0.5 });

const Footer = styled(Body)(({ color, spacing }) => ({
  marginTop: spacing.small,
  marginLeft: TEXTS_FROM,
  color: color.accessory2,
}));
