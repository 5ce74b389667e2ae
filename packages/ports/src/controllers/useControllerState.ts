import { useLayoutEffect, useState } from 'react';
import type { Followed } from './StateController';

/** A controller's state; the component redraws with each new one. */
export function useControllerState<State>({ getState, subscribe }: Followed<State>): State {
  const [state, setState] = useState(getState);
  // Before any effect begins to load, also one of a component within.
  useLayoutEffect(() => {
    const stop = subscribe(next => setState(() => next));
    setState(getState);
    return stop;
  }, [getState, subscribe]);
  return state;
}
