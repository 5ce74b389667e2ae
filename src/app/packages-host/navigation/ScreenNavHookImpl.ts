import { useFocusEffect, useNavigation, usePreventRemove } from '@react-navigation/native';
import type { ScreenNavHook } from '@zq-bc/ports';
import { type DependencyList, type EffectCallback, useCallback } from 'react';
import { useClosePage } from '~/app/core/navigation';

export class ScreenNavHookImpl implements ScreenNavHook {
  readonly useClosePage = useClosePage;

  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void {
    useFocusEffect(useCallback(effect, dependencies as DependencyList));
  }

  useLeaveQuestion(isDue: boolean, ask: (leave: () => void) => void): void {
    const navigation = useNavigation();
    usePreventRemove(isDue, ({ data: { action } }) => ask(() => navigation.dispatch(action)));
  }
}
