import { ListItem } from '@zq-bc/design-system';
import { BrandText, Rows, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { SubscriptionFrame } from '../components/SubscriptionFrame';

/** What a customer may want who is looking for help with a subscription. */
export function NeedHelpScreen({ route }: ScreenProps<'subscription/need-help'>) {
  const navigation = useRefInject('ISubscriptionNavigationController');
  const help = useRefInject('HelpScreenNavigation');
  const analytics = useRefInject('SubscriptionDetailsNeedHelpAnalytics');
  useEffect(() => analytics.send('getSubscriptionDetailsNeedHelp'), [analytics]);
  const cancel = () => {
    analytics.send('cancelClick');
    navigation.navigateToSubscriptionCancel(Number(route.params.id));
  };
  return (
    <SubscriptionFrame title="Precisa de ajuda on-line?">
      <BrandText>Escolha um motivo para prosseguir</BrandText>
      <Rows>
        <ListItem withActionIcon label="Cancelar sua assinatura" onPress={cancel} />
        <ListItem withActionIcon label="Outras ajudas" onPress={() => help.navigate()} />
      </Rows>
    </SubscriptionFrame>
  );
}
