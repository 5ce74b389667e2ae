import { type ScreenProps, useRefInject } from '@zq-bc/ports';

/** The account's form for a new card. */
export function NewCardScreen(props: ScreenProps) {
  const PaymentCardForm = useRefInject('PaymentCardForm');
  return <PaymentCardForm {...props} />;
}
