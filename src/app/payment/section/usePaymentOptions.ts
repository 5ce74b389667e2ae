import { useEffect, useState } from 'react';
import { sellerIsZQ } from '~/app/core/address';
import type { QueryData } from '~/app/core/graphql';
import { useQuery } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import type { PaymentShippingInput } from '~/app/data/graphql/operations.generated';

export type PaymentOption = QueryData<'list-payment-v3'>['listPaymentV3'][number];

export interface PaymentQuestion {
  /** How each product reaches the customer: not every way of payment suits every delivery. */
  shippings: PaymentShippingInput[];
  /** What is to be paid; instalments depend on it. */
  price?: number;
  removeCoupon: boolean;
  /** Instant payment comes first, with this word beside it. */
  prioritizePix: boolean;
  infoMessage: string;
  benviraDebitEnabled: boolean;
  secondFormPaymentEnabled: boolean;
}

/** Asks how the cart can be paid. Until an answer for the present deliveries has come, the last one `isOutdated`. */
export function usePaymentOptions({ price, ...asked }: PaymentQuestion) {
  const isPixFor3p = isOn('enabled_payment_pix_3p');
  const question = {
    ...asked,
    pixEnabled: isPixFor3p || asked.shippings.every(({ sellerId }) => sellerIsZQ(sellerId)),
    isBlackFriday: false,
  };
  const answer = useQuery('list-payment-v3', question, { fetchPolicy: 'no-cache', keepsLast: true });
  const [asksFor, setAsksFor] = useState(price);
  useEffect(() => {
    if (price === asksFor) return;
    setAsksFor(price);
    void answer.retry();
  }, [price, asksFor, answer.retry]);

  const deliveries = JSON.stringify(asked.shippings);
  const [answered, setAnswered] = useState<string>();
  const isOutdated = answered !== deliveries;
  if (isOutdated && !answer.loading && !answer.error) setAnswered(deliveries);
  return { ...answer, isOutdated };
}
