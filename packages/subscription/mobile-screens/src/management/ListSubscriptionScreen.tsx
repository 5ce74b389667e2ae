import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { ResultCode } from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useState } from 'react';
import { InformativeBox } from '../components/InformativeBox';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { SubscriptionText } from '../components/SubscriptionText';
import { Failure, Waiting } from '../components/states';
import { useNotice } from '../components/useNotice';
import { SubscriptionCard } from './SubscriptionCard';

function NoSubscription() {
  const informative = useRefInject('ISubscriptionInformativeStrategy');
  const home = useRefInject('HomeController');
  return (
    <>
      <SubscriptionText>Programe suas compras e receba em casa com frete grátis.</SubscriptionText>
      <InformativeBox {...informative.getBenefitInfo('default')} />
      <Button fullWidth label="Ir às compras" onPress={() => void home.goToHome()} />
    </>
  );
}

function Subscriptions() {
  const controller = useRefInject('IListSubscriptionController');
  return (
    <>
      <SubscriptionText>
        Olá, assinante {controller.getUserName()}
        {'\n'}Acompanhe e gerencie suas assinaturas
      </SubscriptionText>
      {controller.getSubscriptions().map(subscription => (
        <SubscriptionCard key={subscription.id} subscription={subscription} />
      ))}
    </>
  );
}

/** The customer's subscriptions. */
export function ListSubscriptionScreen({ route }: ScreenProps<{ flashMessageShow?: string }>) {
  const controller = useRefInject('IListSubscriptionController');
  const analytics = useRefInject('ListSubscriptionAnalytics');
  const screen = useRefInject('ScreenNavHook');
  const [notice] = useNotice(route.params);
  const [result, setResult] = useState<ResultCode>();
  useEffect(() => analytics.send('getListSubscription'), [analytics]);

  const load = async () => setResult(await controller.onPageInit());
  screen.useFocusEffect(() => void load(), []);
  const retry = () => {
    setResult(undefined);
    void load();
  };
  return (
    <SubscriptionFrame title="Minhas assinaturas" notice={notice}>
      {result === undefined && <Waiting />}
      {result === 'ERROR' && <Failure onPress={retry} />}
      {result === 'EMPTY_LIST' && <NoSubscription />}
      {result === 'SUCCESS' && <Subscriptions />}
    </SubscriptionFrame>
  );
}
