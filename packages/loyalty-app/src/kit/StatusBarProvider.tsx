import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { StatusBarStyle } from 'react-native';
import { createProvider } from '../providers/createProvider';

export const TRANSPARENT = 'rgba(0, 0, 0, 0.0)';
const initial = { color: TRANSPARENT, contentStyle: 'dark-content' as StatusBarStyle };

function useStatusBarValue() {
  const [look, setLook] = useState(initial);
  /** The one that is there to stay, and those that screens have lent over it */
  const looks = useRef([look]);

  /** The last call wins. */
  const setStatusBarColor = useCallback(
    async (color: string, contentStyle?: StatusBarStyle): Promise<string | Error> => {
      if (!color) return new Error('Color cannot be empty');
      const own = { color, contentStyle: contentStyle || 'dark-content' };
      looks.current = [own];
      setLook(own);
      return '';
    },
    [],
  );

  /** Gives a function that takes the colour back. Where the next screen has come meanwhile, its own stays. */
  const lendStatusBarColor = useCallback((color: string, contentStyle: StatusBarStyle = 'dark-content') => {
    const own = { color, contentStyle };
    looks.current = [...looks.current, own];
    setLook(own);
    return () => {
      looks.current = looks.current.filter(other => other !== own);
      setLook(looks.current.at(-1) ?? initial);
    };
  }, []);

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
