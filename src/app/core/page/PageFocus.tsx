import { useIsFocused } from '@react-navigation/native';
import { InFrontContext } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { HoldablePage } from './HoldablePage';
import { useHidesOthers } from './useIsBuried';

interface PageFocusProps {
  /** The page lies over the one before, and the Escape key closes it. */
  isOverlay?: boolean;
  /** The page changes with its tab, on which the focus stays. */
  isTab?: boolean;
  children: ReactNode;
}

/** On phones the navigator itself keeps screen readers out of covered pages. */
export function PageFocus({ isOverlay, isTab, children }: PageFocusProps) {
  useHidesOthers(!isOverlay && !isTab);
  return (
    <InFrontContext value={useIsFocused()}>
      {isTab ? children : <HoldablePage>{children}</HoldablePage>}
    </InFrontContext>
  );
}
