import type { SyntheticEvent } from 'react';
import type { HeldTapsProps } from './HeldTaps';

const presses = ['Enter', ' '];

/** Browsers press by clicks and by keys. */
export function HeldTaps({ isHeld, children }: HeldTapsProps) {
  const drop = (event: SyntheticEvent<HTMLElement>) => {
    // What stands in a window of its own reaches this through the components, not through the document.
    if (!isHeld() || !event.currentTarget.contains(event.target as Node)) return;
    event.stopPropagation();
    event.preventDefault();
  };
  return (
    <div
      style={{ display: 'contents' }}
      onClickCapture={drop}
      onKeyDownCapture={event => {
        const isTyped = (event.target as HTMLElement).matches('input, textarea');
        if (presses.includes(event.key) && !isTyped) drop(event);
      }}
    >
      {children}
    </div>
  );
}
