import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Leads screen readers to a view or to the first thing inside it. */
export function focusView(view: HostInstance | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Leads on to a view whose control has taken the place of the one that had the focus. */
export const handOnFocus = focusView;
