import type { ReactNode } from 'react';

interface SpokenText {
  children: ReactNode;
  accessibilityLabel?: string;
}

/**
 * Properties of a `Text` whose looks say more than its words, such as a struck price: screen readers say the prefix before
 * them.
 */
export const withSpokenPrefix = (prefix: string, text: string): SpokenText => ({
  children: text,
  accessibilityLabel: `${prefix} ${text}`,
});
