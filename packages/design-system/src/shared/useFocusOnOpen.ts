import { type CSSProperties, type RefObject, useLayoutEffect } from 'react';
import { returnFocus } from './returnFocus';
import { LONGEST_MOVE } from './windowClosed';

/** The look of the element that holds a page and takes the focus for it. */
export const focusFrame: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};

const focus = (element: Element | null) => (element as HTMLElement | null)?.focus({ preventScroll: true });

const PAGE = 'data-page';

/** The last page that no other covers */
const pageInFront = () =>
  [...document.querySelectorAll(`[${PAGE}]`)].filter(page => !page.closest('[inert]')).at(-1) ?? null;

/** In browsers: brings the keyboard into a page that opens, and back to the control that opened it. */
export function useFocusOnOpen(page: RefObject<HTMLElement | null>, isOff = false) {
  useLayoutEffect(returnFocus, []);
  useLayoutEffect(() => {
    if (isOff) return;
    const element = page.current;
    element?.toggleAttribute(PAGE, true);
    const opener = document.activeElement;
    // One of its fields may have taken the focus already.
    if (!element?.contains(opener)) focus(element);
    // A window that it was opened from takes the focus with it as it closes.
    const takeBack = () => document.activeElement === document.body && focus(element);
    const timer = opener?.closest('[aria-modal]') ? setTimeout(takeBack, LONGEST_MOVE) : undefined;
    return () => {
      clearTimeout(timer);
      const current = document.activeElement;
      if (current === document.body || element?.contains(current)) focus(opener);
      // The header's button goes with the page, and the page beneath may show only then.
      requestAnimationFrame(() => {
        if (document.activeElement === document.body) focus(opener);
        // Where two pages have opened at once, the control that did it is still covered.
        if (document.activeElement === document.body) focus(pageInFront());
      });
    };
  }, [page, isOff]);
}
