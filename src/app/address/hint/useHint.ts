import { NavigationContext } from '@react-navigation/native';
import { type RefObject, use } from 'react';
import type { HostInstance } from 'react-native';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { loadStrings } from '~/app/core/texts';
import type { HintParams } from './HintPage';

interface Hint extends Omit<HintParams, 'anchor'> {
  /** The customer hasn't seen it yet. */
  isWanted: () => Promise<boolean>;
}

/** Explains something on the page in front in a bubble below it, as soon as that is due. */
export function useHint(anchor: RefObject<HostInstance | null>, isDue: boolean, hint: Hint): void {
  const navigation = use(NavigationContext);
  const explain = async (isCurrent: () => boolean) => {
    const { isWanted, ...params } = hint;
    if (!(await isWanted())) return;
    // Without its code the page would lie over the screen unseen, and take the taps.
    await Promise.all([loadStrings(), import('./HintPage')]);
    // Another page may just be coming over this one.
    if (!isCurrent() || navigation?.isFocused() === false) return;
    const point = () =>
      anchor.current?.measureInWindow((x, y, width, height) => {
        if (height > 0) Navigation.showOverlay('HintPage', { ...params, anchor: { x, y, width, height } });
        // A page that was covered until now has no place yet.
        else if (isCurrent()) setTimeout(point, 50);
      });
    point();
  };
  useVisitEffect(() => {
    if (!isDue) return;
    let isCurrent = true;
    explain(() => isCurrent).catch(captureException);
    return () => {
      isCurrent = false;
    };
  }, [isDue]);
}
