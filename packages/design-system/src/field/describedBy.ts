import { type AccessibilityProps, Platform } from 'react-native';

/** Lets screen readers read the text under a control together with the control. */
export function describedBy(id: string, text?: string): AccessibilityProps {
  if (!text) return {};
  return Platform.OS === 'web'
    ? ({ 'aria-describedby': id } as AccessibilityProps)
    : { accessibilityHint: text };
}
