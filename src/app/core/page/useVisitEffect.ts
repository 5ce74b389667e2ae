import { useFocusEffect as useFocus } from '@react-navigation/native';
import { type DependencyList, type EffectCallback, useCallback, useEffectEvent } from 'react';
import { onReturnOrOnline } from '../graphql';

/** Runs the effect each time the page comes to the front, its clean-up when the page leaves it. For what counts a visit. */
export function useVisitEffect(effect: EffectCallback, dependencies: DependencyList = []): void {
  // The page may have changed since its last visit.
  const run = useEffectEvent(effect);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  useFocus(useCallback(() => run(), dependencies));
}

/** The same, and anew when the customer is back in the app or online while the page is in front. */
export function useFocusEffect(effect: EffectCallback, dependencies: DependencyList = []): void {
  const run = useEffectEvent(effect);
  useVisitEffect(() => {
    let stop = run();
    const stopReturns = onReturnOrOnline(() => {
      stop?.();
      stop = run();
    });
    return () => {
      stopReturns();
      stop?.();
    };
  }, dependencies);
}
