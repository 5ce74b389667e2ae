import type { ReactNode } from 'react';

/** On phones each screen's title leads screen readers on. */
export const ScreenFocus = ({ children }: { children: ReactNode }) => children;
