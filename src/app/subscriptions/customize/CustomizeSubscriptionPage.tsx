import { useSubmission } from '@zq-bc/ports';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import { hasBenefit, subscribe } from '../subscribe';
import { subscribingEvents } from '../subscribingEvents';
import { CustomizeForm } from './CustomizeForm';
import { SubscriptionBenefitBenvira } from './SubscriptionBenefitBenvira';
import { useDeliveryChoice } from './useDeliveryChoice';

function Customize({ params, routeKey }: { params: SubscriptionFlowParams; routeKey: string }) {
  const { product, from } = params;
  const choice = useDeliveryChoice(params);
  const [loading, submit] = useSubmission();
  const isBenvira = useContainer(Container.get(BenviraProvider), () => hasBenefit(product));
  const benefitName = useContainer(
    BenviraProvider,
    ({ cards }) => cards?.find(({ cardDefault }) => cardDefault)?.companyName,
  );

  async function confirm() {
    choice.keepAddress();
    const plainOrigin = from === 'CartPage' ? 'ORIGIN_CART_WITHOUT_PBM' : 'ORIGIN_PDP';
    subscribingEvents.confirmed(isBenvira ? 'ORIGIN_CART_WITH_BENVIRA' : plainOrigin);
    const { quantity, period, frequency } = choice;
    const item = { sku: String(product.sku), quantity, period, frequency };
    const origin = isBenvira ? 'ORIGIN_CART_WITH_BENVIRA' : 'ORIGIN_CART_WITHOUT_PBM';
    await subscribe(item, { params, routeKey, origin });
  }
  return (
    <CustomizeForm
      testID="customize-subscription"
      product={product}
      choice={choice}
      loading={loading}
      onConfirm={() => void submit(confirm)}
    >
      {isBenvira && benefitName && <SubscriptionBenefitBenvira benefitName={benefitName} />}
    </CustomizeForm>
  );
}

/** Settles when and where a product comes again. */
export function CustomizeSubscriptionPage({
  route: { params, key },
}: PageProps<'CustomizeSubscriptionPage'>) {
  return params ? <Customize params={params} routeKey={key} /> : null;
}
