import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { styledText } from '../typography';

/** Marks what members of the delivery club get. */
export const CartPrimeTagLabel = () => (
  <Start>
    <PrimeTagLabel>{Localized.strings.components.prime.primeLabel}</PrimeTagLabel>
  </Start>
);

/** The club pays the freight. */
export const PrimeFree = () => (
  <PrimeFreeLabel>{Localized.strings.components.prime.freePrice}</PrimeFreeLabel>
);

interface FreeShippingProps {
  /** Without it there is nothing to say. */
  isFreeShipping: boolean;
  /** Side by side instead of one below the other. */
  row?: boolean;
}

/** The benefit card pays the freight. */
export const FreeShipping = ({ isFreeShipping, row }: FreeShippingProps) =>
  isFreeShipping ? (
    <View testID="benvira-free-shipping" style={row && { flexDirection: 'row', columnGap: 8 }}>
      <CareTag testID="benvira-care">{Localized.strings.benvira.labels.tag}</CareTag>
      <FreeFreight>{Localized.strings.components.delivery.freeFreight}</FreeFreight>
    </View>
  ) : null;

const Start = styled(View)({ alignItems: 'flex-start', marginBottom: 8 });

const PrimeTagLabel = styledText('small', 'bold', ({ border, color }) => ({
  paddingHorizontal: 6,
  paddingVertical: 3,
  borderRadius: border.radiusSmall,
  overflow: 'hidden',
  backgroundColor: color.prime.background,
  color: color.prime.color,
}));

const PrimeFreeLabel = styledText('medium', 'bold', ({ color }) => ({
  textAlign: 'right',
  color: color.prime.color,
}));

const CareTag = styledText('xxSmall', 'medium', ({ color }) => ({
  alignSelf: 'flex-end',
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: 5,
  overflow: 'hidden',
  backgroundColor: color.buyAndPickUp.textBrand,
  color: color.white,
}));

const FreeFreight = styledText('xSmall', 'medium', ({ color }) => ({
  textAlign: 'right',
  color: color.newSecondary2,
}));

export { BenviraCareTag } from './BenviraCareTag';
