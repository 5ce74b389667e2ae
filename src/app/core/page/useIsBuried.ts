import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** Until then customers who only had a look are back. */
const COVERED_FOR = 2000;

/** The open pages that hide what lies beneath them, each with the number of its screens. */
const hiding = new Map<string, number>();
const askers = new Set<() => void>();

/** For a page that fills the screen. */
export function useHidesOthers(isFull: boolean): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key || !isFull) return;
    hiding.set(key, 1);
    return () => void hiding.delete(key);
  }, [key, isFull]);
}

/** For a page with screens of its own, which hide each other as pages do. */
export function useScreensWithin(count: number): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key || !hiding.has(key)) return;
    hiding.set(key, count);
    for (const ask of askers) ask();
  }, [key, count]);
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
      return routes.slice(place + 1).reduce((sum, route) => sum + (hiding.get(route.key) ?? 0), 0) > 1;
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = () => {
      clearTimeout(timer);
      if (find()) timer = setTimeout(() => setBuried(find()), COVERED_FOR);
      else setBuried(false);
    };
    askers.add(ask);
    const stop = stack.addListener('state', ask);
    return () => {
      clearTimeout(timer);
      askers.delete(ask);
      stop();
    };
  }, [navigation, key]);
  return isBuried;
}
