import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { Container } from '../container';
import { NetworkStatusProvider } from '../graphql';

/**
 * Does something each time the customer comes back to this page: from another one, from outside the app, or with a
 * connection again. What the page opens with is its own affair.
 */
export function useOnReturn(handle: () => unknown): void {
  const onReturn = useEffectEvent(handle);
  const hasOpened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) onReturn();
      hasOpened.current = true;

      const app = AppState.addEventListener('change', state => state === 'active' && onReturn());
      const network = Container.get(NetworkStatusProvider);
      let wasOnline = network.state.hasInternetConnection;
      const stopFollowing = network.subscribe(() => {
        const isOnline = network.state.hasInternetConnection;
        if (isOnline && !wasOnline) onReturn();
        wasOnline = isOnline;
      });
      return () => {
        app.remove();
        stopFollowing();
      };
    }, []),
  );
}
