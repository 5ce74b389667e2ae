import { View } from 'react-native';
import { VBox } from '~/app/components/layout';
import { BodySecondary } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { PaymentType } from '~/app/core/enums';
import { EnvironmentService } from '~/app/core/environment';
import type { DeviceLocation } from '~/app/core/location';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { PaymentShares, sharesOf, YourBillet } from '~/app/orders/shared';
import { BuyAndPickUpInfo } from './BuyAndPickUpInfo';
import { PayLater } from './PayLater';
import { successEvents } from './successEvents';

const handleBilletDownloadTap = (url: string) => () => {
  successEvents.billetOpened();
  Navigation.showModal('WebViewPage', { url });
};

interface PaymentAndPickUpProps {
  order: OrderFragment;
  /** Where the customer fetches the order, or a part of it. */
  pickUp?: OrderFragment['buyAndPickUp'];
  userLocation?: DeviceLocation['location'];
}

function Billet({ order }: { order: OrderFragment }) {
  const { billet } = order.payment;
  if (billet)
    return (
      <YourBillet billet={billet} amount={sharesOf(order).rest} onDownloadTap={handleBilletDownloadTap} />
    );
  if (Container.get(EnvironmentService).getString('APP_NAME') !== 'CALMITOV') return null;
  return (
    <VBox>
      <BodySecondary>{Localized.strings.checkoutSuccess.billetByEmail}</BodySecondary>
    </VBox>
  );
}

/** What the customer still has to do: pay, or fetch the order. */
export function PaymentAndPickUp({ order, pickUp, userLocation }: PaymentAndPickUpProps) {
  const { type } = order.payment;
  return (
    <View style={{ gap: 16 }}>
      <VBox>
        <PaymentShares order={order} />
      </VBox>
      {(type === PaymentType.pix || type === PaymentType.payment_link) && <PayLater order={order} />}
      <BuyAndPickUpInfo
        buyAndPickUp={pickUp}
        onOpenMapTap={({ store }) =>
          Navigation.push('BuyAndPickupMapPage', { userLocation, stores: [store], index: 0 })
        }
      />
      {type === PaymentType.mundipagg_boleto && <Billet order={order} />}
    </View>
  );
}
