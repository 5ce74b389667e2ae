import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { hues, styled } from '~/app/core/theme';

/** What a benefit saves, such as "13%". */
export const NewBenviraTagBenefit = memo(({ discount }: { discount: string }) => (
  <NewBenviraTagBenefitContainer>
    <Icon symbol="zqicon-arrow-down" size="small" colorName="colorFeedbackPositive500" />
    <NewBenviraTagDiscountText>{discount}</NewBenviraTagDiscountText>
  </NewBenviraTagBenefitContainer>
));

const NewBenviraTagBenefitContainer = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 2,
  paddingHorizontal: 4,
  paddingVertical: 2,
  borderRadius: 8,
  backgroundColor: hues.discount,
});

const NewBenviraTagDiscountText = styled(Text)({
  color: tokens.colorFeedbackPositive500,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeNano,
  fontWeight: tokens.fontWeightBold,
  textAlign: 'center',
});
