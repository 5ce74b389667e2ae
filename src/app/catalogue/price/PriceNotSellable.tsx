import { Button } from '@zq-bc/design-system';
import { VSeparator } from '~/app/components/layout';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { catalogueParts } from '../CatalogueParts';
import { catalogueEvents } from '../catalogueEvents';
import type { Product } from '../Product';
import { OutOfStockDescription, OutOfStockText } from './priceTexts';
import { useNotifyMe } from './useNotifyMe';

interface PriceNotSellableProps {
  product: Product;
  screenName?: string;
}

/** Stands in place of the price of a product that is out of stock, and offers to tell when it is back. */
export function PriceNotSellable({ product, screenName }: PriceNotSellableProps) {
  const { availableAt, askForNotification, notifyMe: label } = Localized.strings.productItem;
  const { loading, notifyMe } = useNotifyMe(product, screenName, () => {
    if (catalogueParts.state.availability.isProductEligible(product)) catalogueEvents.regionalNoticeWanted();
  });
  return (
    <>
      <OutOfStockText>{availableAt}</OutOfStockText>
      <OutOfStockDescription>{askForNotification}</OutOfStockDescription>
      <VSeparator small />
      <Button
        fullWidth
        size="medium"
        styleType="conversion"
        label={label}
        accessibilityLabel={`${label}: ${product.name}`}
        loading={loading}
        onPress={notifyMe}
        {...addTestId(label)}
      />
    </>
  );
}
