import { useEffect, useEffectEvent, useState } from 'react';
import { apiClient } from '../core/clients';
import type { Answer } from '../core/RestClient';

export interface Fetched<Data> {
  data?: Data;
  error: unknown;
  loading: boolean;
}

/** Asks once, when the component is first shown, and gives what has become of it. A hook, though its name begins otherwise. */
export function UseFetch<Data>(request: (client: typeof apiClient) => Promise<Answer<Data>>): Fetched<Data> {
  const [fetched, setFetched] = useState<Fetched<Data>>({ error: null, loading: false });
  const send = useEffectEvent(() => request(apiClient));

  useEffect(() => {
    let isShown = true;
    const end = (result: Partial<Fetched<Data>>) =>
      isShown && setFetched({ error: null, loading: false, ...result });
    setFetched({ error: null, loading: true });
    send().then(
      ({ data }) => end({ data }),
      error => end({ error }),
    );
    return () => {
      isShown = false;
    };
  }, []);
  return fetched;
}
