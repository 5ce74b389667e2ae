import { asOldPrice, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { Prefix, Price } from '~/app/components/typography';
import { keepUnits } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { PriceOptionsProvider } from './PriceOptionsProvider';

interface PricePrefixProps {
  price?: string;
  /** A word before the price, such as "De ". */
  prefix?: string;
  /** A price that holds no more, or is only there to compare. */
  isDiscount?: boolean;
  lineThrough?: boolean;
  /** In the older layout; the newer one has its own colours. */
  color?: string;
  testID?: string;
}

/** One price. */
export function PricePrefix({ price, prefix, isDiscount, lineThrough, color, testID }: PricePrefixProps) {
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  const { accessibilityLabel, children } =
    lineThrough && price ? asOldPrice(price) : { children: keepUnits(price) };
  return (
    <Centred>
      {isNew ? (
        <PrefixText {...{ accessibilityLabel, testID }}>
          {prefix}
          <PriceText isDiscount={isDiscount} lineThrough={lineThrough}>
            {children}
          </PriceText>
        </PrefixText>
      ) : (
        <Prefix color={color} testID={testID}>
          {prefix}
          {prefix && '  '}
          <Price lineThrough={lineThrough} isDiscount={isDiscount} colorPrice={color}>
            {keepUnits(price)}
          </Price>
        </Prefix>
      )}
    </Centred>
  );
}

const Centred = styled(View)({ flexShrink: 1, justifyContent: 'center' });

const PrefixText = styled(Text)({
  color: tokens.colorContent500,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeMicro,
  lineHeight: 20,
  fontWeight: tokens.fontWeightRegular,
});

const PriceText = styled(Text)<Pick<PricePrefixProps, 'isDiscount' | 'lineThrough'>>(
  (_theme, { isDiscount, lineThrough }) => ({
    color: isDiscount ? tokens.colorContent500 : tokens.colorContent900,
    fontFamily: tokens.fontFamilyGlobal,
    fontSize: isDiscount ? tokens.fontSizeMicro : tokens.fontSizeMedium,
    lineHeight: isDiscount ? 20 : 28,
    fontWeight: isDiscount ? tokens.fontWeightRegular : tokens.fontWeightBold,
    textDecorationLine: lineThrough ? 'line-through' : 'none',
    textDecorationColor: tokens.colorContent500,
  }),
);
