import { useRefInject } from '@zq-bc/ports';
import type { Observed } from '@zq-bc-account/business-impl/contracts';
import { useState } from 'react';
import { useController } from './useController';

export interface LoadedList<Item> {
  /** Missing until they have come for the first time. */
  items?: Item[];
  hasFailed: boolean;
  reload: () => void;
}

/** A controller's list, loaded anew each time that the screen gains focus. */
export function useList<Item>(controller: Observed<Item[]>, load: () => Promise<void>): LoadedList<Item> {
  const screen = useRefInject('ScreenNavHook');
  const [state, setState] = useState<Omit<LoadedList<Item>, 'reload'>>({ hasFailed: false });
  useController(controller, {
    onSuccess: items => setState({ items, hasFailed: false }),
    onError: () => setState({ hasFailed: true }),
  });
  const reload = () => void load();
  screen.useFocusEffect(reload, []);
  return { ...state, reload };
}
