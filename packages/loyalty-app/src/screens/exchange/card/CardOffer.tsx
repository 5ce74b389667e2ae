import { type ReactNode, useEffect } from 'react';
import { navigate } from '../../../core/navigation';
import { Button } from '../../../kit/Button';
import { formatNumber } from '../../../kit/formatNumber';
import { Text } from '../../../kit/Text';
import { loadCartPaymentOptions } from '../../../store/bag';
import { dispatch, useSelector } from '../../../store/store';

/** Where the points don't suffice for the bag, a card may pay the rest, from a certain amount on. Else `children`. */
export function CardOffer({ children }: { children: ReactNode }) {
  const { cartAmount, cashPoint, loadingCardOptions } = useSelector(state => state.bag);
  const { cardPaymentOptions, minimumPurchaseValue, difference } = cashPoint;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another total, another difference
  useEffect(() => dispatch(loadCartPaymentOptions()), [cartAmount]);

  if (loadingCardOptions || cardPaymentOptions.length === 0 || difference < minimumPurchaseValue)
    return children;
  return (
    <>
      <Text type="body2">{`Use seus zolt e pague ${formatNumber(difference)} com cartão de crédito.`}</Text>
      <Button
        text="Completar com cartão"
        iconLeft
        iconSource="credit-card"
        onPress={() => navigate('CreditCard')}
      />
    </>
  );
}
