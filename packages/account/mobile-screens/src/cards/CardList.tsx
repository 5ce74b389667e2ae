import { ListItem } from '@zq-bc/design-system';
import { Loaded, Rows } from '@zq-bc/ports';
import type { PaymentCard, PaymentCardsController } from '@zq-bc-account/business-impl/contracts';
import { useList } from '../components/useList';
import { titleOf } from './cardNumbers';

interface CardListProps {
  controller: PaymentCardsController;
  onPress: (card: PaymentCard) => void;
}

export function CardList({ controller, onPress }: CardListProps) {
  const list = useList(controller, () => controller.getCards());
  return (
    <Loaded
      load={list}
      symbol="zqicon-credit-card"
      failure="Não conseguimos carregar seus cartões."
      empty="Você ainda não tem cartões."
    >
      {cards => (
        <Rows>
          {cards.map(card => (
            <ListItem
              key={card.idString}
              withActionIcon
              iconName="zqicon-credit-card"
              label={titleOf(card)}
              description={card.isDefault ? `${card.ownerName}\nCartão principal` : card.ownerName}
              onPress={() => onPress(card)}
            />
          ))}
        </Rows>
      )}
    </Loaded>
  );
}
