import { type Load, type Observed, useControllerState, useRefInject } from '@zq-bc/ports';

/** A controller's list, loaded anew each time that the screen gains focus. */
export function useList<Item>(controller: Observed<Item[]>, load: () => Promise<void>): Load<Item[]> {
  const screen = useRefInject('ScreenNavHook');
  const { data, error, loading } = useControllerState(controller);
  const retry = () => void load();
  screen.useFocusEffect(retry, []);
  return { data, error, loading, retry };
}
