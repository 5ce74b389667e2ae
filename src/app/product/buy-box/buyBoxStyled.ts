import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { styled } from '~/app/core/theme';

/** The frame of one way to buy. */
export const ProductDetailFooterStyled = styled(View)(({ color, spacing }) => ({
  paddingHorizontal: spacing.gutter,
  paddingBottom: spacing.medium,
  backgroundColor: color.white,
}));

/** Sets another way to buy apart from the first. */
export const OtherBuyContainer = styled(View)(({ color, spacing }) => ({
  width: '100%',
  padding: spacing.medium,
  borderWidth: 1,
  borderColor: color.grayLight,
  borderRadius: 8,
}));

export const OtherBuySubTitle = styled(Text)({
  color: tokens.colorContentBlack,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeMicro,
  lineHeight: 20,
  fontWeight: tokens.globalFontWeightBold,
});

/** A quiet line beside a price. */
export const QuietText = styled(Text)({
  color: tokens.colorContentMedium,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeNano,
  lineHeight: 16,
  fontWeight: tokens.fontWeightMedium,
});
