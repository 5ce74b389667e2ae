import { Button } from '@zq-bc/design-system';
import { Frame, useRefInject } from '@zq-bc/ports';
import { CardList } from './CardList';

/** Has the customer choose a card for whoever asked. */
export function PaymentCardSelectionScreen() {
  const controller = useRefInject('PaymentCardSelectorController');
  return (
    <Frame title="Qual cartão você quer usar?">
      <CardList controller={controller} onPress={card => controller.selectCard(card)} />
      <Button
        fullWidth
        styleType="secondary"
        label="Adicionar cartão"
        onPress={() => controller.navigateToCardRegisterScreen()}
      />
    </Frame>
  );
}
