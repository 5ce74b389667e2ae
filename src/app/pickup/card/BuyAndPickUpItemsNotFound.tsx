import { View } from 'react-native';
import type { CartProduct } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface BuyAndPickUpItemsNotFoundProps {
  missingProducts?: readonly CartProduct[];
  allProductsMissing?: boolean;
  /** The store's card has a list of its own for what is missing. */
  showPharmacyPartial?: boolean;
}

const SHOWN = 3;

/** Under a store's card: how much of the cart it can't hand out. */
export function BuyAndPickUpItemsNotFound(props: BuyAndPickUpItemsNotFoundProps) {
  const { missingProducts = [], allProductsMissing, showPharmacyPartial } = props;
  const { length } = missingProducts;
  if (allProductsMissing) {
    return (
      <Block testID="missingAllProductsContainer">
        <Label>
          <AssetImage value={`icon.custom.icAlert${showPharmacyPartial ? 'Red' : ''}`} size="xxsmall" />
          <Body>{Localized.strings.buyAndPickUp.noProduct}</Body>
        </Label>
      </Block>
    );
  }
  if (showPharmacyPartial) return null;
  if (length === 0) return <View testID="nothing-to-show" />;
  return (
    <Block testID="missingSomeProductsContainer">
      <Label>
        <AssetImage value="icon.custom.icAlert" size="xxsmall" />
        <Body>{Localized.strings.buyAndPickUp.missing(length)}</Body>
      </Label>
      <Label>
        {missingProducts.slice(0, SHOWN).map(({ sku, image }) => (
          <Picture key={sku} testID="product-thumb">
            <Thumbnail img={{ uri: image }} size="xsmall" />
          </Picture>
        ))}
        {length > SHOWN && <Bold style={{ fontSize: 22 }}>{`+${length - SHOWN}`}</Bold>}
      </Label>
    </Block>
  );
}

const Block = styled(View)(({ color, spacing }) => ({
  marginHorizontal: spacing.large,
  paddingVertical: spacing.medium,
  gap: spacing.small,
  borderTopWidth: 1,
  borderTopColor: color.buyAndPickUp.bgGlobal300,
}));
const Label = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8 });
const Picture = styled(View)(({ color }) => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: color.buyAndPickUp.bgGlobal300,
}));
