/** On phones the system presses controls for keyboards and screen readers. */
export function registerPressKeys(): void {}
