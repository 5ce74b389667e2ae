import { TitleFocus } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useCloseOnBack } from '~/app/components/header';
import { Scroll, VSeparator } from '~/app/components/layout';
import { addTestId } from '~/app/core/format';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ContactButtons } from '../contact/ContactButtons';
import { cancellationEvents } from './cancellationEvents';
import { ActionFooterBuy, CancellationDescription, CancellationTitle, returnToOrders } from './pieces';

export interface ErrorCancellationParams {
  orderNumber?: string;
  /** Nobody knows whether the order is cancelled. */
  isInDoubt?: boolean;
}

function leave(): void {
  cancellationEvents.failureLeft();
  returnToOrders();
}

/** Says that the order couldn't be cancelled, or perhaps was, and who can help. */
export function ErrorCancellationPage({ route }: PageProps<'ErrorCancellationPage'>) {
  const { orderNumber, isInDoubt } = route.params ?? {};
  const { errorCancellation, cancellationInDoubt } = Localized.strings.cancellationOrder;
  const { title, subTitle, description } = isInDoubt ? cancellationInDoubt : errorCancellation;
  const open = useEffectEvent(() => cancellationEvents.failed(orderNumber));
  useEffect(() => open(), []);
  useCloseOnBack(true, leave);

  return (
    <Page {...addTestId('container')}>
      <Scroll contentContainerStyle={{ flexGrow: 1, paddingHorizontal: '5%' }}>
        <Message>
          <AssetImage value="icon.custom.orderCancellation.spaceShipe" height={140} />
          <VSeparator height={20} />
          <TitleFocus>
            <View accessible>
              <CancellationTitle text={title} center />
              <CancellationTitle text={subTitle} center />
            </View>
          </TitleFocus>
          <CancellationDescription text={description} alignToCenter />
        </Message>
        <ContactButtons putMetricsError activatedAnalytics orderNumber={orderNumber} />
      </Scroll>
      <ActionFooterBuy text={errorCancellation.atmButtonPrimaryFooter} onTap={leave} />
    </Page>
  );
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Message = styled(View)({
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 24,
});
