import { onReturnToApp } from '~/platform/appState';
import { Container } from '../container';
import { NetworkStatusProvider } from './NetworkStatusProvider';

/** Hears when the customer comes back to the app and when the device is online again, until the function it gives is called. */
export function onReturnOrOnline(listener: () => void): () => void {
  const network = Container.get(NetworkStatusProvider);
  let wasOnline = network.state.hasInternetConnection;
  const stopNetwork = network.subscribe(() => {
    const isOnline = network.state.hasInternetConnection;
    const isBack = isOnline && !wasOnline;
    wasOnline = isOnline;
    if (isBack) listener();
  });
  const stopReturns = onReturnToApp(listener);
  return () => {
    stopNetwork();
    stopReturns();
  };
}
