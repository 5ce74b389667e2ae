import { Button } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { ResultCode, Subscription } from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useState } from 'react';
import { InformativeBox } from '../components/InformativeBox';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { Failure, Loading } from '../components/states';
import { useNotice } from '../components/useNotice';
import { SubscriptionCard } from './SubscriptionCard';

interface Loaded {
  result: ResultCode;
  userName: string;
  subscriptions: readonly Subscription[];
}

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
export function ListSubscriptionScreen({ route }: ScreenProps<{ flashMessageShow?: string }>) {
  const controller = useRefInject('IListSubscriptionController');
  const analytics = useRefInject('ListSubscriptionAnalytics');
  const screen = useRefInject('ScreenNavHook');
  const [notice] = useNotice(route.params);
  const [loaded, setLoaded] = useState<Loaded>();
  useEffect(() => analytics.send('getListSubscription'), [analytics]);

  const load = async () => {
    const result = await controller.onPageInit();
    setLoaded({ result, userName: controller.getUserName(), subscriptions: controller.getSubscriptions() });
  };
  screen.useFocusEffect(() => void load(), []);
  const retry = () => {
    setLoaded(undefined);
    void load();
  };
  return (
    <SubscriptionFrame title="Minhas assinaturas" notice={notice}>
      {!loaded && <Loading />}
      {loaded?.result === 'ERROR' && <Failure onPress={retry} />}
      {loaded?.result === 'EMPTY_LIST' && <NoSubscription />}
      {loaded?.result === 'SUCCESS' && (
        <>
          <BrandText>{`Olá, assinante ${loaded.userName}\nAcompanhe e gerencie suas assinaturas`}</BrandText>
          {loaded.subscriptions.map(subscription => (
            <SubscriptionCard key={subscription.id} subscription={subscription} />
          ))}
        </>
      )}
    </SubscriptionFrame>
  );
}
