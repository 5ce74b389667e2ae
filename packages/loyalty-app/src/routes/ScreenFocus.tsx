import type { ReactNode } from 'react';

/** On phones the navigator itself moves screen readers on. */
export const ScreenFocus = ({ children }: { children: ReactNode }) => children;
