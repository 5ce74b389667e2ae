import { Button, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useState } from 'react';
import { Text } from 'react-native';
import { Discount } from '~/app/catalogue/shared';
import { HBox, VSeparator } from '~/app/components/layout';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { needsPurchaseSteps } from '~/app/prescription';
import { ControlledMedModal } from '~/app/prescription/shared';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { productEvents } from '../productEvents';
import { BuyButtonPlace } from './BuyButtonPlace';
import { OtherBuyContainer, ProductDetailFooterStyled, QuietText } from './buyBoxStyled';
import { showCartMessage } from './cartMessage';

/** So many units at once, each for less. */
export function LmpmComponentThemed({ product }: { product: ProductDetail }) {
  const options = Container.get(PriceOptionsProvider);
  const isBusy = useContainer(options, () => options.optionIsLoaging('LMPM'));
  const isDisabled = useContainer(options, () => options.optionIsDisabled('LMPM'));
  const [isAsking, setAsking] = useState(false);
  const { cardProductVatro, lmpm: texts, productDetail } = Localized.strings;
  const { lmpm, sku } = product;
  if (!lmpm) return null;

  const { qty, price } = lmpm;
  const addToCart = async () => {
    productEvents.kitOrdered(product, qty);
    const { error } = await Container.get(CartProvider).addItems([{ sku, qty }]);
    if (error) return;
    showCartMessage(qty);
    productEvents.kitAdded(product, qty);
  };
  const addKit = () => options.during('LMPM', addToCart);
  return (
    <ProductDetailFooterStyled>
      <OtherBuyContainer>
        <Discount.DSBadge text={cardProductVatro.tagLMPM} iconName="zqicon-tag-percentage" />
        <VSeparator />
        <QuietText>{productDetail.lmpm.qty(qty)}</QuietText>
        <VSeparator height={10} />
        <HBox vAlign="center">
          <LmpmPrice>{price.label}</LmpmPrice>
          <QuietText>{texts.eachText}</QuietText>
        </HBox>
        <VSeparator />
        <BuyButtonPlace>
          <Button
            fullWidth
            styleType="conversion"
            label={productDetail.buyKit}
            loading={isBusy}
            disabled={isDisabled}
            onPress={() => (needsPurchaseSteps(product) ? setAsking(true) : void addKit())}
          />
        </BuyButtonPlace>
      </OtherBuyContainer>
      <ControlledMedModal
        isVisible={isAsking}
        sku={sku}
        addToCart={addKit}
        dismissModal={() => setAsking(false)}
      />
    </ProductDetailFooterStyled>
  );
}

const LmpmPrice = styled(Text)({
  marginRight: tokens.spacingInlineNano,
  color: tokens.colorNeutralDarkest,
  fontFamily: tokens.fontFamilyHighlight,
  fontSize: tokens.fontSizeMedium,
  lineHeight: 28,
  fontWeight: tokens.fontWeightBold,
});
