import { useFocusOnOpen } from '@zq-bc/design-system';
import { type CSSProperties, type ReactNode, useRef } from 'react';

const frame: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};

/** Brings a keyboard into the screen that opens, and back to the control that opened it. */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const screen = useRef<HTMLDivElement>(null);
  useFocusOnOpen(screen);
  return (
    <div ref={screen} tabIndex={-1} style={frame}>
      {children}
    </div>
  );
}
