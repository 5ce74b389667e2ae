import { useSyncExternalStore } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';

const HIDDEN = Number.POSITIVE_INFINITY;
/** Only iOS tells before the keyboard moves. */
const [showing, hiding] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * Known before anybody asks: `Keyboard.metrics` lags behind an iPhone's keyboard by its whole way, and what opens meanwhile
 * hears no more of it.
 */
let keyboardTop = (Platform.OS !== 'web' && Keyboard.metrics()?.screenY) || HIDDEN;
const listeners = new Set<() => void>();

function move(top: number, event: KeyboardEvent): void {
  keyboardTop = top;
  if (listeners.size > 0) Keyboard.scheduleLayoutAnimation(event);
  for (const listener of listeners) listener();
}
// An iPhone that is locked while somebody types tells of a keyboard without a place, from the screen's very top.
Keyboard.addListener(showing, event => move(event.endCoordinates.screenY || keyboardTop, event));
Keyboard.addListener(hiding, event => move(HIDDEN, event));

function listen(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Where on the screen the keyboard begins; infinitely far down while there is none. */
export const useKeyboardTop = (): number => useSyncExternalStore(listen, () => keyboardTop);

export const useIsKeyboardShown = (): boolean => useKeyboardTop() < HIDDEN;
