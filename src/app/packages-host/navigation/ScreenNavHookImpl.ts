import { useFocusEffect, useNavigation, usePreventRemove } from '@react-navigation/native';
import type { ScreenNavHook } from '@zq-bc/ports';
import { type DependencyList, type EffectCallback, useCallback, useEffectEvent } from 'react';
import { onReturnOrOnline } from '~/app/core/graphql';
import { mayClose, useClosePage, usePageKey } from '~/app/core/navigation';

export class ScreenNavHookImpl implements ScreenNavHook {
  readonly useClosePage = useClosePage;

  useVisitEffect(effect: EffectCallback, dependencies?: DependencyList): void {
    // The screen may have changed since its last visit.
    const run = useEffectEvent(effect);
    useFocusEffect(useCallback(() => run(), dependencies as DependencyList));
  }

  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void {
    const run = useEffectEvent(effect);
    const follow = () => {
      let stop = run();
      const stopReturns = onReturnOrOnline(() => {
        stop?.();
        stop = run();
      });
      return () => {
        stopReturns();
        stop?.();
      };
    };
    useFocusEffect(useCallback(follow, dependencies as DependencyList));
  }

  useLeaveQuestion(isDue: boolean, ask: (leave: () => void) => void): void {
    const navigation = useNavigation();
    const key = usePageKey();
    usePreventRemove(isDue, ({ data: { action } }) => {
      if (mayClose(key)) ask(() => navigation.dispatch(action));
    });
  }
}
