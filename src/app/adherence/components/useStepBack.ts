import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isLeftByCustomer, usePageKey } from '~/app/core/navigation';

/** Has the phone's back key and gesture lead to the step before while there is one. */
export function useStepBack(isDue: boolean, goBack: () => void): void {
  const navigation = useNavigation();
  const key = usePageKey();
  const stepBack = useEffectEvent(goBack);
  useEffect(() => {
    if (!isDue) return undefined;
    return navigation.addListener('beforeRemove', event => {
      // A link to a tab leads away from here.
      const isLink = event.data.action.type === 'NAVIGATE';
      if (isLink || !isLeftByCustomer(key)) return;
      event.preventDefault();
      stepBack();
    });
  }, [isDue, navigation, key]);
}
