import { useRefInject } from '@zq-bc/ports';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { Failure } from '../components/states';

/** For whoever comes by a link: a subscription begins with a product. */
export function NoFlow() {
  const navigation = useRefInject('ISubscriptionNavigationController');
  return (
    <SubscriptionFrame>
      <Failure
        text="Para assinar, escolha primeiro um produto."
        action="Ver minhas assinaturas"
        onPress={() => navigation.navigateToListSubscription()}
      />
    </SubscriptionFrame>
  );
}
