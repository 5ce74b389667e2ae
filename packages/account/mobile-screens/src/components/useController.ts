import { useRefInject } from '@zq-bc/ports';
import type { Observed, Observer } from '@zq-bc-account/business-impl/contracts';
import { useLayoutEffect, useRef, useState } from 'react';
import type { Notice } from './AccountFrame';

type Reducer<Result> = Partial<Observer<Result>>;

/**
 * Receives results while the screen has the focus, since a controller tells one screen only. `subscribe` names the
 * place at the controller. Gives what there is to say of a failure.
 */
export function useResults<Result>(
  subscribe: (observer: Observer<Result>) => void,
  reducer: Reducer<Result> = {},
): [notice: Notice | undefined, setNotice: (notice?: Notice) => void] {
  const screen = useRefInject('ScreenNavHook');
  const [notice, setNotice] = useState<Notice>();
  const latest = useRef({ subscribe, reducer });
  useLayoutEffect(() => {
    latest.current = { subscribe, reducer };
  });

  screen.useFocusEffect(() => {
    let hasFocus = true;
    const whileFocused = (tell: (current: Reducer<Result>) => void) =>
      hasFocus && tell(latest.current.reducer);
    latest.current.subscribe({
      onLoading: () => whileFocused(({ onLoading }) => onLoading?.()),
      onSuccess: (result, message) => whileFocused(({ onSuccess }) => onSuccess?.(result, message)),
      onError: message =>
        whileFocused(({ onError }) => {
          setNotice(message ? { message } : undefined);
          onError?.(message);
        }),
    });
    // Not unsubscribed: by now the next screen may hold the controller's only place.
    return () => {
      hasFocus = false;
    };
  }, []);
  return [notice, setNotice];
}

/** The same for the main place of a controller. */
export const useController = <Result>(controller: Observed<Result>, reducer?: Reducer<Result>) =>
  useResults<Result>(observer => controller.subscribe(observer), reducer);
