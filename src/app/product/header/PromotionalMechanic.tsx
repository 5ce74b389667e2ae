import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { BlackFridayProvider } from '~/app/catalogue/shared';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { getMechanicTag } from './getMechanicTag';

/** The tag of a product that takes part in the season's sale. */
export function PromotionalMechanic() {
  const isOn = useContainer(BlackFridayProvider, state => state.enable);
  const type = useContainer(BlackFridayProvider, state => state.typeBlackFriday);
  const tag = isOn && getMechanicTag(type);
  if (!tag) return null;
  const { tagMechanics } = Localized.strings.automationTestId.productDetailPage;
  return (
    <PromotionalMechanicBFContainer>
      <PromotionalMechanicBFText
        accessibilityRole="text"
        style={{ color: tag.color }}
        {...addTestId(tagMechanics(tag.accessibilityLabel))}
      >
        {tag.label}
      </PromotionalMechanicBFText>
      <PromotionalMechanicBFText
        accessibilityRole="text"
        {...addTestId(tagMechanics(tag.accessibilityLabelAux))}
      >
        {tag.labelAux}
      </PromotionalMechanicBFText>
    </PromotionalMechanicBFContainer>
  );
}

const PromotionalMechanicBFContainer = styled(View)({
  minWidth: 100,
  minHeight: 34,
  alignSelf: 'flex-start',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  paddingVertical: tokens.spacingInlineMicro,
  paddingHorizontal: tokens.spacingInlineTiny,
  marginBottom: tokens.spacingInlineNano,
  borderRadius: 4,
  backgroundColor: tokens.colorBackgroundBlack,
});

const PromotionalMechanicBFText = styled(Text)({
  color: tokens.colorContentWhite,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeNano,
  fontWeight: tokens.fontWeightBold,
});
