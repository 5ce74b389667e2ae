import { Button } from '@zq-bc/design-system';
import { Frame, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { CardList } from './CardList';

/** The customer's saved cards. */
export function PaymentCardsScreen() {
  const controller = useRefInject('PaymentCardsController');
  const analytics = useRefInject('AnalyticsAccountController');
  useEffect(() => {
    void analytics.getEvent('Payment', 'PaymentCards')();
  }, [analytics]);
  return (
    <Frame>
      <CardList controller={controller} onPress={card => controller.navigateToCardDetailScreen(card)} />
      <Button fullWidth label="Adicionar cartão" onPress={() => controller.navigateToCardRegisterScreen()} />
    </Frame>
  );
}
