import { useState } from 'react';
import { useRefInject } from '../container/DIProvider';

interface Loaded<Data> {
  data?: Data;
  /** What to tell the customer when there is nothing to show. */
  error?: string;
  retry: () => void;
}

/** Loads what a screen shows each time that the screen gains focus. */
export function useLoaded<Data>(load: () => Promise<Data>): Loaded<Data> {
  const screen = useRefInject('ScreenNavHook');
  const [state, setState] = useState<{ data?: Data; error?: string }>({});

  const run = () => {
    load().then(
      data => setState({ data }),
      (error: Error) => setState({ error: error.message }),
    );
  };
  screen.useFocusEffect(run, []);

  return { ...state, retry: run };
}
