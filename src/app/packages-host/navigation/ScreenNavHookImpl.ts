import { useFocusEffect } from '@react-navigation/native';
import type { ScreenNavHook } from '@zq-bc/ports';
import { type DependencyList, type EffectCallback, useCallback } from 'react';

export class ScreenNavHookImpl implements ScreenNavHook {
  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void {
    useFocusEffect(useCallback(effect, dependencies as DependencyList));
  }
}
