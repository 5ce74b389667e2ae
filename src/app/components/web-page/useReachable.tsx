import { useState } from 'react';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { useRetryOnReturn } from '~/app/core/query';
import { Placeholder } from '../placeholder';

/** What a page on the web tells when it can't be loaded, and what then stands in its place and brings it back. */
export function useReachable() {
  const hasConnection = () => Container.get(NetworkStatusProvider).state.hasInternetConnection;
  const [isReachable, setReachable] = useState(hasConnection);
  const tryAgain = () => setReachable(hasConnection());
  useRetryOnReturn(!isReachable && tryAgain);
  return {
    onError: () => setReachable(false),
    placeholder: !isReachable && <Placeholder type={Placeholder.Type.NoConnection} onTap={tryAgain} />,
  };
}
