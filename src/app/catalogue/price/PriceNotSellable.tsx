import { Button } from '@zq-bc/design-system';
import { useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { AuthProvider, type User, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';
import { OutOfStockDescription, OutOfStockText } from './priceTexts';
import { subscribeToProduct } from './subscribeToProduct';

interface PriceNotSellableProps {
  product: Pick<Product, 'sku' | 'skuString'>;
  screenName?: string;
}

/** Stands in place of the price of a product that is out of stock, and offers to tell when it is back. */
export function PriceNotSellable({ product, screenName }: PriceNotSellableProps) {
  const [loading, setLoading] = useState(false);
  const { availableAt, askForNotification, notifyMe } = Localized.strings.productItem;

  const subscribe = async (user: User) => {
    setLoading(true);
    Container.get(AnalyticsService).sendEvent('avise_me', {
      screenName,
      eventCategory: 'produto',
      eventAction: 'clicou',
      eventLabel: 'avise_me',
    });
    await subscribeToProduct(product, user);
    setLoading(false);
  };

  const handlePress = () => {
    const session = Container.get(UserProvider);
    const { user } = session.state;
    if (user && session.isLogged()) void subscribe(user);
    else Container.get(AuthProvider).navigateToLogin({ props: { onSuccess: subscribe } });
  };

  return (
    <>
      <OutOfStockText>{availableAt}</OutOfStockText>
      <OutOfStockDescription>{askForNotification}</OutOfStockDescription>
      <VSeparator small />
      <Button
        fullWidth
        size="medium"
        styleType="conversion"
        label={notifyMe}
        loading={loading}
        onPress={handlePress}
        {...addTestId(notifyMe)}
      />
    </>
  );
}
