import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { BodyCancellation, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ContactButtons } from '../contact/ContactButtons';
import type { Order } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { cancellationEvents } from './cancellationEvents';
import { type CancellationCase, CancellationFlow } from './findCancellation';

interface CancellationSectionProps {
  order: Order;
  help: CancellationCase;
}

/** Leads to the cancellation or, where it is too late for that, to customer service. */
export function CancellationSection({ order, help: { flow, ...details } }: CancellationSectionProps) {
  const { sectionTitleCell, cancelOrderTitleDisabled, cancellationButton } =
    Localized.strings.orderDetail.cancellation;
  const isEnabled = useContainer(OrderProvider, state => state.enableCancelOrder);

  function open() {
    cancellationEvents.wanted(order);
    if (flow !== CancellationFlow.CANCELAMENTO) {
      Navigation.navigate('ContactSacPage', { orderNumber: order.idString, ...details });
      return;
    }
    const { disableCancelReasons } = Container.get(OrderProvider).state;
    const first = disableCancelReasons ? 'ConfirmOrderCancellationPage' : 'ReasonOrderCancellationPage';
    Navigation.navigate(first, { order });
  }

  return (
    <View>
      <H2>{sectionTitleCell.text}</H2>
      <VSeparator small />
      {isEnabled ? (
        <Button.BuyPickupCancel
          small
          expanded
          text={order.currentStatus.isComplete ? cancellationButton.giveBack : cancellationButton.cancelOrder}
          onTap={open}
        />
      ) : (
        <>
          <BodyCancellation>{cancelOrderTitleDisabled}</BodyCancellation>
          <ContactButtons />
        </>
      )}
      <VSeparator />
    </View>
  );
}
