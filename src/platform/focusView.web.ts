import type { HostInstance } from 'react-native';

const controls = 'input, select, textarea, button, a[href], [tabindex="0"]';

/** Gives the focus to the first control inside a view. */
export function focusView(view: HostInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  const found = [...(element?.querySelectorAll<HTMLElement>(controls) ?? [])];
  // An advertised product's button lies, inert, under the one that takes the presses.
  found.find(control => !control.closest('[inert]'))?.focus({ preventScroll: true });
}

/** Leads on to a view whose control has taken the place of the one that had the focus. */
export function handOnFocus(view: HostInstance | null): void {
  const { activeElement, body } = document;
  if (!activeElement || activeElement === body) focusView(view);
}
