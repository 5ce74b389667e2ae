import { useState } from 'react';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import {
  finishSubscription,
  hasBenefit,
  renderToastError,
  reportConfirmation,
  saveSubscription,
} from '../subscribe';
import { CustomizeForm } from './CustomizeForm';
import { SubscriptionBenefitBenvira } from './SubscriptionBenefitBenvira';
import { useDeliveryChoice } from './useDeliveryChoice';

function Customize({ params, routeKey }: { params: SubscriptionFlowParams; routeKey: string }) {
  const { product, from } = params;
  const choice = useDeliveryChoice(params);
  const [loading, setLoading] = useState(false);
  const isBenvira = useContainer(Container.get(BenviraProvider), () => hasBenefit(product));
  const benefitName = useContainer(
    BenviraProvider,
    ({ cards }) => cards?.find(({ cardDefault }) => cardDefault)?.companyName,
  );

  function handleNext() {
    setLoading(true);
    choice.keepAddress();
    const origin = from === 'CartPage' ? 'ORIGIN_CART_WITHOUT_PBM' : 'ORIGIN_PDP';
    reportConfirmation(isBenvira ? 'ORIGIN_CART_WITH_BENVIRA' : origin);
    const { period, frequency } = choice;
    const item = { sku: String(product.sku), quantity: product.qty, period, frequency };
    const stop = () => setLoading(false);
    const handleSubscriptionCartSuccess = () =>
      void finishSubscription({
        params,
        routeKey,
        origin: isBenvira ? 'ORIGIN_CART_WITH_BENVIRA' : 'ORIGIN_CART_WITHOUT_PBM',
        onError: stop,
      });
    const handleError = () => {
      stop();
      renderToastError();
    };
    void saveSubscription(item, handleSubscriptionCartSuccess, handleError);
  }
  return (
    <CustomizeForm
      testID="customize-subscription"
      product={product}
      choice={choice}
      loading={loading}
      onConfirm={handleNext}
    >
      {isBenvira && benefitName && <SubscriptionBenefitBenvira benefitName={benefitName} />}
    </CustomizeForm>
  );
}

/** Settles when and where a product comes again. */
export class CustomizeSubscriptionPage extends AppPageComponent<PageProps<SubscriptionFlowParams>> {
  override render() {
    const { params, key } = this.props.route;
    return params ? <Customize params={params} routeKey={key} /> : null;
  }
}
