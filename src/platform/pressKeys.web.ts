/** The keys that press a browser's own control of each role. */
const keys: Record<string, string> = { checkbox: ' ', radio: ' ', switch: ' ', tab: ' ', link: 'Enter' };

/** Lets the keyboard press the app's drawn controls as it presses the browser's own; buttons know it already. */
export function registerPressKeys(): void {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement;
    const isOwn = /^(A|BUTTON|INPUT)$/.test(target.tagName);
    if (isOwn || event.repeat || keys[target.getAttribute('role') ?? ''] !== event.key) return;
    event.preventDefault();
    target.click();
  };
  // Controls keep their key events to themselves, so they are caught on the way down.
  document.addEventListener('keydown', press, { capture: true });
}
