import { onConnectivityChange } from '~/platform/connectivity';
import { Container } from '../container';
import { StateContainer } from '../StateContainer';
import { Localized } from '../texts';

interface NetworkStatus {
  hasInternetConnection: boolean;
}

/** Follows whether the device is connected. Until it first says so, it counts as connected. */
export class NetworkStatusProvider extends StateContainer<NetworkStatus> {
  state: NetworkStatus = { hasInternetConnection: true };

  constructor() {
    super();
    onConnectivityChange(hasInternetConnection => {
      if (hasInternetConnection !== this.state.hasInternetConnection)
        this.setState({ hasInternetConnection });
    });
  }
}

/** What to tell a customer whose request got lost. */
export function transportMessage(): string {
  const { hasInternetConnection } = Container.get(NetworkStatusProvider).state;
  const { genericErrorMessage, noConnection } = Localized.strings.errors;
  return hasInternetConnection ? genericErrorMessage : noConnection;
}
