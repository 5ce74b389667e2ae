import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '../../kit/Text';
import { useBalance } from '../../providers/useBalance';
import { useVoucher } from '../../providers/VoucherProvider';
import type { ScreenProps } from '../../routes/family';
import { loadItemsBag } from '../../store/bag';
import { dispatch, useSelector } from '../../store/store';
import { Confirmation } from './Confirmation';
import { CardPart } from './card/CardPart';
import type { ChosenCard } from './card/CreditCard';
import { ExchangeItems } from './ExchangeItems';
import { PointsAfter } from './PointsAfter';

/** The last step before the points go: everything in the bag, for this total. */
export function ExchangeMultiItems({ route }: ScreenProps<{ card?: ChosenCard } | undefined>) {
  const { data, cartAmount, loading, cashPoint } = useSelector(state => state.bag);
  const { exchangeBag } = useVoucher();
  const [installments, setInstallments] = useState(1);
  const isCovered = useBalance().covers(cartAmount);
  const card = isCovered === false ? route.params?.card : undefined;
  const payment = card && {
    Token: card.token,
    Value: cashPoint.difference,
    Installments: installments,
    HolderTaxId: card.holderTaxId,
    BillingAddress: card.billingAddress,
  };

  return (
    <Confirmation
      page="ExchangeMultiItems"
      successPage="SuccessExchangeMultiItems"
      reviewPage="Bag"
      params={route.params}
      canExchange={Boolean(isCovered || card) && data.length > 0 && !loading}
      send={(decision, onEnd) => exchangeBag(decision, onEnd, payment)}
      refresh={() => dispatch(loadItemsBag())}
    >
      <Text type="h4" bold role="heading" style={{ margin: 16, marginTop: 24 }}>
        Seus prêmios
      </Text>
      <ExchangeItems items={data} />
      <View style={{ padding: 16, paddingVertical: 24 }}>
        <PointsAfter price={cartAmount} />
        {card && (
          <CardPart lastDigits={card.lastDigits} installments={installments} onChange={setInstallments} />
        )}
      </View>
    </Confirmation>
  );
}
