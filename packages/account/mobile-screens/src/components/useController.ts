import { useRefInject } from '@zq-bc/ports';
import type { Observed, Observer } from '@zq-bc-account/business-impl/contracts';
import { useLayoutEffect, useRef, useState } from 'react';
import type { Notice } from './AccountFrame';

/**
 * Receives a controller's results while the screen has the focus, since a controller tells one screen only.
 * Gives what there is to say of a failure.
 */
export function useController<Result>(
  controller: Observed<Result>,
  reducer: Partial<Observer<Result>> = {},
): [notice: Notice | undefined, setNotice: (notice?: Notice) => void] {
  const screen = useRefInject('ScreenNavHook');
  const [notice, setNotice] = useState<Notice>();
  const latest = useRef(reducer);
  useLayoutEffect(() => {
    latest.current = reducer;
  });

  screen.useFocusEffect(() => {
    let hasFocus = true;
    const whileFocused = (tell: () => void) => hasFocus && tell();
    controller.subscribe({
      onLoading: () => whileFocused(() => latest.current.onLoading?.()),
      onSuccess: (result, message) => whileFocused(() => latest.current.onSuccess?.(result, message)),
      onError: message =>
        whileFocused(() => {
          setNotice(message ? { message } : undefined);
          latest.current.onError?.(message);
        }),
    });
    // Not unsubscribed: by now the next screen may hold the controller's only place.
    return () => {
      hasFocus = false;
    };
  }, [controller]);
  return [notice, setNotice];
}
