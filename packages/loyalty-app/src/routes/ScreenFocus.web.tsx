import { focusFrame, useFocusOnOpen } from '@zq-bc/design-system';
import { type ReactNode, useRef } from 'react';

/** Brings a keyboard into the screen that opens, and back to the control that opened it. */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const screen = useRef<HTMLDivElement>(null);
  useFocusOnOpen(screen);
  return (
    <div ref={screen} tabIndex={-1} style={focusFrame}>
      {children}
    </div>
  );
}
