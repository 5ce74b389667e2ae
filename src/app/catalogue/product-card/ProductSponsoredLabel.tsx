/*
 * Draws a small centred note on cards whose place is paid for. It has no state: without visible it
 * renders nothing, margin included, so an ordinary card loses no room to it.
 */
import { View, type ViewStyle } from 'react-native';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

interface ProductSponsoredLabelProps {
  visible?: boolean;
  alignItem?: ViewStyle['alignSelf'];
}

/** Tells that an advertiser pays for the product's place. */
export function ProductSponsoredLabel({ visible, alignItem = 'center' }: ProductSponsoredLabelProps) {
  if (!visible) return null;
  return (
    <ProductSponsoredContent style={{ alignSelf: alignItem }}>
      <ProductSponsoredText numberOfLines={1}>
        {Localized.strings.productDetail.sponsored}
      </ProductSponsoredText>
    </ProductSponsoredContent>
  );
}

/**
 * Height and width are minimums, so the box can grow with larger text or a longer translation.
 */
const ProductSponsoredContent = styled(View)({
  minWidth: 87,
  minHeight: 24,
  marginTop: 8,
  paddingHorizontal: 8,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  backgroundColor: hues.quiet,
});

const ProductSponsoredText = styledText('xSmall', 'medium', { color: hues.sponsoredInk });
