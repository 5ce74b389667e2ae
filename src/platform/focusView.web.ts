import type { HostInstance } from 'react-native';

const controls = 'input, select, textarea, button, a[href], [tabindex="0"]';

/** Gives the focus to the first control inside a view. */
export function focusView(view: HostInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  const found = [...(element?.querySelectorAll<HTMLElement>(controls) ?? [])];
  // An advertised product's button lies, inert, under the one that takes the presses.
  found.find(control => !control.closest('[inert]'))?.focus({ preventScroll: true });
}

const DIALOG_FADE = 500;

/** Leads on to a view whose control has taken the place of the one that had the focus. */
export function handOnFocus(view: HostInstance | null): void {
  const isFree = () => !document.activeElement || document.activeElement === document.body;
  if (isFree()) focusView(view);
  // A question that is closing takes the focus with it.
  else if (document.activeElement?.closest('[aria-modal]'))
    setTimeout(() => isFree() && focusView(view), DIALOG_FADE);
}
