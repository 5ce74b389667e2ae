let lost: HTMLButtonElement | undefined;
let observer: MutationObserver | undefined;

/**
 * In browsers a button loses the focus when it is disabled, as each is while it sends. From the first call on it gets
 * it back with the answer, unless the customer has gone on meanwhile.
 */
export function returnFocus(): void {
  if (observer) return;
  observer = new MutationObserver(changes => {
    for (const { target } of changes) {
      const button = target as HTMLButtonElement;
      if (button.disabled) {
        if (button === document.activeElement) lost = button;
      } else if (button === lost) {
        lost = undefined;
        if (document.activeElement === document.body) button.focus({ preventScroll: true });
      }
    }
  });
  observer.observe(document, { subtree: true, attributeFilter: ['disabled'] });
}
