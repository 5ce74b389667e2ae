let lost: EventTarget | null = null;
let observer: MutationObserver | undefined;

/**
 * In browsers a button loses the focus when it is disabled, as each is while it sends. From the first call on it gets
 * it back with the answer, unless the customer has gone on meanwhile.
 */
export function returnFocus(): void {
  if (observer) return;
  const isOff = (target: EventTarget | null) => (target as HTMLButtonElement | null)?.disabled === true;
  document.addEventListener('focusout', ({ target }) => {
    lost = isOff(target) ? target : null;
  });
  observer = new MutationObserver(() => {
    if (!lost || isOff(lost)) return;
    if (document.activeElement === document.body) (lost as HTMLButtonElement).focus({ preventScroll: true });
    lost = null;
  });
  observer.observe(document, { subtree: true, attributeFilter: ['disabled'] });
}
