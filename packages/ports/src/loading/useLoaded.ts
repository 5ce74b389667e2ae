import { type DependencyList, useState } from 'react';
import { useRefInject } from '../container/DIProvider';
import { NoConnectionError } from '../failures/errors';
import { messageFor } from '../failures/messageFor';
import { isLost } from '../networking/sendChange';
import { LatestOnly } from './LatestOnly';

interface LoadState<Data> {
  data?: Data;
  /** What to tell the customer when there is nothing to show. */
  error?: string;
  loading: boolean;
}

export interface Load<Data> extends LoadState<Data> {
  retry: () => void;
}

/**
 * Loads what a screen shows each time that the customer comes to it, and when what the load depends on changes. What is
 * there stays until the next answer.
 */
export function useLoaded<Data>(load: () => Promise<Data>, dependencies: DependencyList = []): Load<Data> {
  const screen = useRefInject('ScreenNavHook');
  const [question] = useState(() => new LatestOnly());
  const [state, setState] = useState<LoadState<Data>>({ loading: true });

  const run = () => {
    const isLast = question.begin();
    setState(({ data }) => ({ data, loading: true }));
    load().then(
      data => {
        if (isLast()) setState({ data, loading: false });
      },
      error => {
        // Whoever comes back when nobody answers finds what was there, and what they have typed into it.
        const stays = error instanceof NoConnectionError || isLost(error);
        if (isLast())
          setState(({ data }) => ({
            data: stays ? data : undefined,
            error: messageFor(error, ''),
            loading: false,
          }));
      },
    );
  };
  screen.useFocusEffect(run, dependencies);

  return { ...state, retry: run };
}
