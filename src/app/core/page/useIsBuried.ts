import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** Until then customers who only had a look are back. */
const COVERED_FOR = 2000;

/** The open pages that hide what lies beneath them. */
const hiding = new Set<string>();

/** For a page that fills the screen. */
export function useHidesOthers(isFull: boolean): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key || !isFull) return;
    hiding.add(key);
    return () => void hiding.delete(key);
  }, [key, isFull]);
}

/** Whether two pages hide the one around: one of them still does while the other is being swiped away. */
export function useIsBuried(): boolean {
  const navigation = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;
  const [isBuried, setBuried] = useState(false);
  useEffect(() => {
    // Tabs lie in a navigator of their own, at the foot of the stack.
    const stack = navigation?.getParent() ?? navigation;
    if (!stack) return;
    const find = () => {
      const { routes } = stack.getState();
      const place = Math.max(
        0,
        routes.findIndex(route => route.key === key),
      );
      return routes.slice(place + 1).filter(route => hiding.has(route.key)).length > 1;
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = stack.addListener('state', () => {
      clearTimeout(timer);
      if (find()) timer = setTimeout(() => setBuried(find()), COVERED_FOR);
      else setBuried(false);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [navigation, key]);
  return isBuried;
}
