import type { TextProps } from 'react-native';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';

export interface ProductNameProps extends Pick<TextProps, 'accessibilityLabel' | 'onPress'> {
  name?: string;
}

/**
 * The control of a product's card that screen readers and keyboards find. A tap anywhere on the card does the same,
 * but a button may not hold the card's other buttons.
 */
export const ProductName = ({
  name,
  onPress,
  accessibilityLabel = name,
  numberOfLines,
}: ProductNameProps & Pick<TextProps, 'numberOfLines'>) => (
  <Name
    role={onPress && 'link'}
    accessibilityLabel={accessibilityLabel}
    numberOfLines={numberOfLines}
    onPress={onPress}
  >
    {name}
  </Name>
);

const Name = styled(BasicText)(theme => ({
  paddingTop: theme.spacingInlineNano,
  fontWeight: theme.fontWeightMedium,
}));
