import { Text, View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { Product } from '../Product';
import { BlackFridayProvider } from './BlackFridayProvider';

interface BlackFridayTagProps {
  product?: Product;
  /** In per cent, where the product's prices don't tell it. */
  discount?: number;
  size: 'small' | 'large';
  /** On an offer card. */
  isZivo?: boolean;
}

export function getSeasonDiscount(product?: Product, discount = 0): number {
  const { lmpm, oldPrice, price } = product ?? {};
  if (lmpm || !oldPrice?.value || !price || oldPrice.value <= price.value) return discount;
  return Math.round(((oldPrice.value - price.value) / oldPrice.value) * 100);
}

/** The black tag of the season's products. Outside the season it shows nothing. */
export function BlackFridayTag({ product, discount, size, isZivo = false }: BlackFridayTagProps) {
  const isOn = useContainer(BlackFridayProvider, state => state.enable);
  const isHeat = useContainer(BlackFridayProvider, state => state.heatBlackFriday);
  if (!isOn || (product && !product.isBlackFriday)) return null;

  const { heat, black, friday, priceDiscount } = Localized.strings.productDetail;
  const percent = getSeasonDiscount(product, discount);
  return (
    <Row size={size}>
      <Title>{isHeat ? heat : black}</Title>
      <Label numberOfLines={1}>{isHeat ? heat : friday}</Label>
      {percent !== 0 && (
        <Value>
          <ValueText numberOfLines={1} size={size} isZivo={isZivo}>
            {priceDiscount(percent)}
          </ValueText>
        </Value>
      )}
    </Row>
  );
}

/** The tag in the middle of its card. */
export const WrappedBlackFridayTag = ({
  noGutter,
  ...props
}: BlackFridayTagProps & { noGutter?: boolean }) => (
  <Centre noGutter={noGutter}>
    <BlackFridayTag {...props} />
  </Centre>
);

const Centre = styled(View)<{ noGutter?: boolean }>((theme, { noGutter }) => ({
  alignItems: 'center',
  marginVertical: noGutter ? 0 : theme.spacing.large,
}));

const Row = styled(View)<Pick<BlackFridayTagProps, 'size'>>((theme, { size }) => ({
  height: size === 'small' ? 24 : 32,
  maxWidth: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.xSmall,
  paddingLeft: theme.spacing.xSmall,
  overflow: 'hidden',
  borderRadius: 4,
  backgroundColor: theme.color.blackfriday.tag.black,
}));

const Title = styledText('xSmall', 'bold', ({ color }) => ({ color: color.blackfriday.tag.primary }));

const Label = styledText('xSmall', 'regular', ({ color, spacing }) => ({
  flexShrink: 1,
  paddingRight: spacing.xSmall,
  color: color.blackfriday.tag.white,
}));

const Value = styled(View)(theme => ({
  height: '100%',
  justifyContent: 'center',
  paddingHorizontal: theme.spacing.xSmall,
  backgroundColor: theme.color.blackfriday.tag.primary,
}));

const ValueText = styled(Text)<Pick<BlackFridayTagProps, 'size' | 'isZivo'>>((theme, { size, isZivo }) => {
  const small = isZivo ? theme.fontSize.zivo.small : theme.fontSize.xxSmall;
  return {
    color: theme.color.blackfriday.tag.black,
    fontFamily: theme.fontFamily.primary.bold,
    fontSize: size === 'small' ? small : theme.fontSize.xSmall,
  };
});
