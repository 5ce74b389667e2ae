import { DOUBLE_TAP } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { Button } from '~/app/components/button';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { buyOrderAgain } from '../buy-again/buyOrderAgain';
import type { Order } from '../state/Order';

interface ExpiredPaymentProps {
  order: Order;
  /** Loads the order anew. */
  refetch: () => Promise<unknown>;
}

/** For an order that wasn't paid in time: nothing is to be paid any more, and it can be bought again. */
export function ExpiredPayment({ order, refetch }: ExpiredPaymentProps) {
  const { orderDetail, components } = Localized.strings;
  const [isAdding, add] = useTask();
  const [isAsking, ask] = useTask();
  return (
    <>
      <Body>{orderDetail.paymentExpired}</Body>
      <Button.Primary
        expanded
        text={orderDetail.buyAgain}
        loading={isAdding}
        debounce={DOUBLE_TAP}
        onTap={() => void add(() => buyOrderAgain(order))}
      />
      <Button.Secondary
        expanded
        text={components.pix.updateStatusButton}
        loading={isAsking}
        onTap={() => void ask(refetch)}
      />
    </>
  );
}
