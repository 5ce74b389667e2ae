import { Button } from '@zq-bc/design-system';
import { BrandText, Loaded, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { InformativeBox } from '../components/InformativeBox';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useFlashNotice } from '../components/useFlashNotice';
import { loadFailure } from '../components/useSubscription';
import { SubscriptionCard } from './SubscriptionCard';

function NoSubscription() {
  const informative = useRefInject('ISubscriptionInformativeStrategy');
  const home = useRefInject('HomeController');
  return (
    <>
      <BrandText>Programe suas compras e receba em casa com frete grátis.</BrandText>
      <InformativeBox {...informative.getBenefitInfo('default')} />
      <Button fullWidth label="Ir às compras" onPress={() => void home.goToHome()} />
    </>
  );
}

/** The customer's subscriptions. */
export function ListSubscriptionScreen({ route }: ScreenProps<'subscription/home'>) {
  const controller = useRefInject('IListSubscriptionController');
  const analytics = useRefInject('ListSubscriptionAnalytics');
  const [notice] = useFlashNotice(route.params);
  useEffect(() => analytics.send('getListSubscription'), [analytics]);

  const load = async () => {
    if ((await controller.onPageInit()) === 'ERROR') throw new Error(loadFailure);
    return controller.getSubscriptions();
  };
  return (
    <SubscriptionFrame title="Minhas assinaturas" notice={notice}>
      <Loaded load={load} failure={loadFailure} empty={<NoSubscription />}>
        {subscriptions => (
          <>
            <BrandText>
              {`Olá, assinante ${controller.getUserName()}\nAcompanhe e gerencie suas assinaturas`}
            </BrandText>
            {subscriptions.map(subscription => (
              <SubscriptionCard key={subscription.id} subscription={subscription} />
            ))}
          </>
        )}
      </Loaded>
    </SubscriptionFrame>
  );
}
