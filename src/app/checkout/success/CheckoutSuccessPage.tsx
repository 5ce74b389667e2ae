import { Linking, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { Body, TitleCheckoutSuccess } from '~/app/components/typography';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { YourBillet, YourPix } from '~/app/orders/shared';

export interface CheckoutSuccessParams {
  order: OrderFragment;
}

const openBillet = (url: string) => () => void Linking.openURL(url).catch(captureException);

/** Tells that the order stands, and what is still to be paid. */
export class CheckoutSuccessPage extends AppPageComponent<PageProps<CheckoutSuccessParams>> {
  override render() {
    const { order } = this.props.route.params ?? {};
    if (!order) return null;
    const { title, description, checkOrders } = Localized.strings.checkoutSuccess;
    const { pix, billet } = order.payment;
    return (
      <Root>
        <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
          <View style={{ alignItems: 'center' }}>
            <AssetImage value="image.custom.checkout.highFive" size="xlarge" />
          </View>
          <TitleCheckoutSuccess>{title}</TitleCheckoutSuccess>
          <Body center>{description(order.idString)}</Body>
          {pix && <YourPix pix={pix} order={order} />}
          {billet && <YourBillet billet={billet} onDownloadTap={openBillet} />}
          <Button.CallToAction
            expanded
            text={checkOrders}
            onTap={() => {
              Navigation.popToRoot();
              Navigation.navigate('OrderListPage');
            }}
          />
        </Scroll>
      </Root>
    );
  }
}
