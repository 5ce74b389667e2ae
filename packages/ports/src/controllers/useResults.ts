import { useLayoutEffect, useRef, useState } from 'react';
import { useRefInject } from '../container/DIProvider';
import { type Notice, useNotice } from '../screens/useNotice';
import type { Observed, Observer } from './Results';

type Subscribe<Result> = (observer: Observer<Result>) => () => void;

/**
 * Receives what a controller tells while the screen is in front; where it tells several things, the function that
 * subscribes to one of them. Gives what there is to say of a failure, as `useNotice` does.
 */
export function useResults<Result>(
  source: Observed<Result> | Subscribe<Result>,
  reactions: Partial<Observer<Result>> = {},
): [notice: Notice | undefined, setNotice: (notice?: Notice) => void] {
  const screen = useRefInject('ScreenNavHook');
  const [notice, setNotice] = useNotice();
  const latest = useRef(reactions);
  useLayoutEffect(() => {
    latest.current = reactions;
  });
  // The same one each time: by it the controller knows who asked.
  const [observer] = useState<Observer<Result>>(() => ({
    onLoading: () => latest.current.onLoading?.(),
    onSuccess: (result, message) => latest.current.onSuccess?.(result, message),
    onError(message) {
      setNotice(message ? { message } : undefined);
      latest.current.onError?.(message);
    },
  }));
  screen.useVisitEffect(
    () => (typeof source === 'function' ? source(observer) : source.subscribe(observer)),
    [],
  );
  return [notice, setNotice];
}
