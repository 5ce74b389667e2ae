import { useRefInject } from '@zq-bc/ports';

/** Tells each time that a view comes into sight. */
export function useViewEvent(tell: () => Promise<void>): void {
  useRefInject('ScreenNavHook').useVisitEffect(() => void tell(), []);
}
