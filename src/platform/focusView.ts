import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** A page or a sheet that opens is in sight by then. */
const ARRIVAL = 500;

/** Leads on to a view whose control has taken the place of the one that had the focus. */
export function handOnFocus(view: HostInstance | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/**
 * Leads screen readers to a view or to the first thing inside it. Android's go only to what is in sight. Gives the way to call
 * it off meanwhile.
 */
export function focusView(view: HostInstance | null): (() => void) | undefined {
  if (Platform.OS !== 'android') {
    handOnFocus(view);
    return undefined;
  }
  const timer = setTimeout(handOnFocus, ARRIVAL, view);
  return () => clearTimeout(timer);
}
