import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { onReturnOrOnline } from '../graphql';

/**
 * Does again what has failed, when the customer comes back to the page or is online again; false as long as nothing has
 * failed. What failed before the component was there is done again at once.
 */
export function useRetryOnReturn(again: (() => unknown) | false): void {
  const navigation = use(NavigationContext);
  const hasFailed = Boolean(again);
  const [hadFailed] = useState(hasFailed);
  const run = useEffectEvent(() => {
    if (again && navigation?.isFocused() !== false) again();
  });

  useEffect(() => {
    if (hadFailed) run();
  }, [hadFailed]);

  useEffect(() => {
    if (!hasFailed) return;
    const stopFocus = navigation?.addListener('focus', () => run());
    const stopComeback = onReturnOrOnline(() => run());
    return () => {
      stopFocus?.();
      stopComeback();
    };
  }, [hasFailed, navigation]);
}
