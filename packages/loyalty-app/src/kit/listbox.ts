import type { AccessibilityProps } from 'react-native';

/** What stands around options. Phones have no such role, so their toolkit's types don't know it. */
export const listbox = (label: string) =>
  ({ role: 'listbox', 'aria-label': label }) as object as AccessibilityProps;
