import { asOldPrice } from '@zq-bc/design-system';
import { addTestId, keepUnits } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { DiscountDisclaimerText, PriceOldText, PriceText } from './priceTexts';

/** The struck price before the discount. */
export function PriceDiscount({ oldPrice }: { oldPrice: string }) {
  const label = Localized.strings.automationTestId.cardProduct.oldPrice(oldPrice);
  return <PriceOldText accessibilityRole="text" {...addTestId(label)} {...asOldPrice(oldPrice)} />;
}

/** A price as it is read aloud: "Preço: R$ 10,00". */
export function CurrentPrice({ price }: { price: string }) {
  const label = Localized.strings.automationTestId.cardProduct.price(price);
  return (
    <PriceText accessibilityRole="text" aria-label={label} {...addTestId(label)}>
      {keepUnits(price)}
    </PriceText>
  );
}

/** The unit price from a quantity on. */
export function PriceLmpm({ qty, price }: { qty: number; price: string }) {
  const disclaimer = Localized.strings.productDetail.lmpm.discountDisclaimer(qty);
  return (
    <>
      <DiscountDisclaimerText accessibilityRole="text" aria-label={disclaimer}>
        {disclaimer}
      </DiscountDisclaimerText>
      <CurrentPrice price={price} />
    </>
  );
}
