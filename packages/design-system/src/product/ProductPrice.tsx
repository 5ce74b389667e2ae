import { View } from 'react-native';
import { asOldPrice } from '../shared/asOldPrice';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';

interface ProductPriceProps {
  /** Both as the customer reads them: "R$ 12,90". */
  price?: string;
  oldPrice?: string;
}

export function ProductPrice({ price, oldPrice }: ProductPriceProps) {
  if (!price) return null;
  return (
    <View>
      {oldPrice && <OldPrice {...asOldPrice(oldPrice)} />}
      <Price>{price}</Price>
    </View>
  );
}

const OldPrice = styled(BasicText)(theme => ({
  fontSize: theme.fontSizeNano,
  color: theme.colorContent500,
  textDecorationLine: 'line-through',
}));

const Price = styled(BasicText)(theme => ({
  fontFamily: theme.fontFamilyHighlight,
  fontSize: theme.fontSizeTiny,
  fontWeight: theme.fontWeightBold,
}));
