import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** Leads the keyboard and screen readers to a view that has just appeared. It needs a `tabIndex` of -1. */
export function useFocusOnShow() {
  const view = useRef<HostInstance>(null);
  useEffect(() => {
    if (!view.current) return;
    if (Platform.OS === 'web') (view.current as unknown as HTMLElement).focus({ preventScroll: true });
    else AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, []);
  return view;
}
