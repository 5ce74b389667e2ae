import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { StatusBarStyle } from 'react-native';
import { createProvider } from '../providers/createProvider';

export const TRANSPARENT = 'rgba(0, 0, 0, 0.0)';
const initial = { color: TRANSPARENT, contentStyle: 'dark-content' as StatusBarStyle };

function useStatusBarValue() {
  const [look, setLook] = useState(initial);
  const shown = useRef(look);

  const show = useCallback((next: typeof initial) => {
    shown.current = next;
    setLook(next);
  }, []);

  /** The last call wins. */
  const setStatusBarColor = useCallback(
    async (color: string, contentStyle?: StatusBarStyle): Promise<string | Error> => {
      if (!color) return new Error('Color cannot be empty');
      show({ color, contentStyle: contentStyle || 'dark-content' });
      return '';
    },
    [show],
  );

  /** Gives back a function that brings back what was there before, unless another colour has come since. */
  const lendStatusBarColor = useCallback(
    (color: string, contentStyle: StatusBarStyle = 'dark-content') => {
      const before = shown.current;
      const own = { color, contentStyle };
      show(own);
      return () => {
        if (shown.current === own) show(before);
      };
    },
    [show],
  );

  return { ...look, setStatusBarColor, lendStatusBarColor };
}

const [Provider, useShared, Context] = createProvider(useStatusBarValue);

export { Context as StatusBarContext, Provider as StatusBarProvider };

export function useStatusBar() {
  const shared = useShared();
  if (!shared.setStatusBarColor) throw new Error('useStatusBar should be used with an StatusBarProvider');
  return shared;
}

/** The colour that suits a screen's top, for as long as the screen is in front. */
export function useStatusBarColor(color: string, contentStyle?: StatusBarStyle): void {
  const { lendStatusBarColor } = useStatusBar();
  useFocusEffect(
    useCallback(() => lendStatusBarColor(color, contentStyle), [lendStatusBarColor, color, contentStyle]),
  );
}
