import { ListItem } from '@zq-bc/design-system';
import { Loaded } from '@zq-bc/ports';
import type { PaymentCard, PaymentCardsController } from '@zq-bc-account/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { useList } from '../components/useList';
import { titleOf } from './cardNumbers';

interface CardListProps {
  controller: PaymentCardsController;
  onPress: (card: PaymentCard) => void;
}

export function CardList({ controller, onPress }: CardListProps) {
  const list = useList(controller, () => controller.getCards());
  return (
    <View style={styles.list}>
      <Loaded
        load={list}
        failure="Não conseguimos carregar seus cartões."
        empty="Você ainda não tem cartões."
      >
        {cards =>
          cards.map(card => (
            <ListItem
              key={card.idString}
              withActionIcon
              iconName="zqicon-credit-card"
              label={titleOf(card)}
              description={card.isDefault ? `${card.ownerName}\nCartão principal` : card.ownerName}
              onPress={() => onPress(card)}
            />
          ))
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginHorizontal: -16 } });
