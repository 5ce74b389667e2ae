import { useIsFocused } from '@react-navigation/native';
import { InFrontContext } from '@zq-bc/design-system';
import type { ReactNode } from 'react';

/** The navigator draws a page's header outside the page, which covered ones would not notice. */
export const HeaderFocus = ({ children }: { children: ReactNode }) => (
  <InFrontContext value={useIsFocused()}>{children}</InFrontContext>
);
