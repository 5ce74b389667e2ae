import { useEffect } from 'react';
import { View } from 'react-native';
import { ModalBottomComponent } from '~/app/components/modal';
import { StatusIndicatorProgress } from '~/app/components/status-indicator-progress';
import { Title } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { ZoltProvider } from '~/app/loyalty';

export type OrderStatus = 'loading' | 'success';

interface OrderStatusProps {
  /** Nothing while no order is on its way. */
  status?: OrderStatus;
  /** Called when the customer has seen that the order stands. */
  onSuccessSeen: () => void;
}

/** Covers the checkout while the order is created. */
export function ModalCreateOrderStatusIndicator({ status, onSuccessSeen }: OrderStatusProps) {
  const { title } = Localized.strings.checkout.orderStatusIndicator;
  // The confirmation shows what the loyalty programme gives to its members.
  useEffect(() => void Container.get(ZoltProvider).FlagZoltAppResponse().catch(captureException), []);
  return (
    // An iPhone can't take away a window that is still opening, and a refusal may come at once: it is hidden, not removed.
    <ModalBottomComponent isVisible={Boolean(status)} isHideCloseButton>
      <View accessible role="progressbar" aria-label={title} aria-busy={status === 'loading'}>
        <StatusIndicatorProgress status={status ?? 'loading'} onAnimationEnd={onSuccessSeen} />
        <Title center>{title}</Title>
      </View>
    </ModalBottomComponent>
  );
}
