import { useFocusEffect, useNavigation, usePreventRemove } from '@react-navigation/native';
import type { ScreenNavHook } from '@zq-bc/ports';
import { type DependencyList, type EffectCallback, useCallback } from 'react';
import { onReturnOrOnline } from '~/app/core/graphql';
import { mayClose, useClosePage, usePageKey } from '~/app/core/navigation';

export class ScreenNavHookImpl implements ScreenNavHook {
  readonly useClosePage = useClosePage;

  useVisitEffect(effect: EffectCallback, dependencies?: DependencyList): void {
    useFocusEffect(useCallback(effect, dependencies as DependencyList));
  }

  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void {
    const follow = () => {
      let stop = effect();
      const stopReturns = onReturnOrOnline(() => {
        stop?.();
        stop = effect();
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
