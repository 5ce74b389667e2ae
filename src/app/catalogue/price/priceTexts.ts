import { CALMITOV_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, type TextStyle } from 'react-native';
import { styled } from '~/app/core/theme';

const text = (
  color: string,
  fontSize: number,
  fontWeight: TextStyle['fontWeight'] = tokens.fontWeightRegular,
) => styled(Text)({ color, fontSize, fontWeight, fontFamily: tokens.fontFamilyGlobal });

const { colorContent500, colorContent700, colorContent900, fontSizeNano, fontWeightMedium } = tokens;

/** Prices look alike in both brands. */
export const PriceText = text(colorContent900, tokens.fontSizeTiny, tokens.fontWeightBold);
export const PriceOldText = styled(text(colorContent500, fontSizeNano))({
  textDecorationLine: 'line-through',
});
export const DiscountDisclaimerText = text(colorContent700, fontSizeNano);
export const OutOfStockText = text(tokens.colorFeedbackNegative500, fontSizeNano, fontWeightMedium);
export const CheckAvailabilityText = text(colorContent700, fontSizeNano, fontWeightMedium);
export const OutOfStockDescription = text(colorContent700, fontSizeNano);
