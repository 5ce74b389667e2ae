import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { type ComponentType, useEffect } from 'react';

/** A screen about one card. Links can't name it: they lead to all of them. */
export const withCard = <Params extends { benefit: BenefitCard }>(Screen: ComponentType<Params>) =>
  function WithCard({ route: { name, params } }: ScreenProps<Params>) {
    const navigator = useRefInject('Navigator');
    const navigation = useRefInject('BenefitNavigation');
    const hasCard = Boolean(params?.benefit);
    useEffect(() => {
      if (hasCard) return;
      navigator.removeFromStack([name]);
      navigation.goToBenefitHome();
    }, [hasCard, name, navigator, navigation]);
    return hasCard ? <Screen {...params} /> : null;
  };
