import { useLayoutEffect, useState } from 'react';
import type { Followed } from './StateController';

/** A controller's state; the component redraws with each new one. */
export function useControllerState<State>(controller: Followed<State>): State {
  const [state, setState] = useState(() => controller.getState());
  // Before any effect begins to load, also one of a component within.
  useLayoutEffect(() => {
    const stop = controller.subscribe(next => setState(() => next));
    setState(() => controller.getState());
    return stop;
  }, [controller]);
  return state;
}
