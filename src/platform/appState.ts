import { AppState } from 'react-native';

/** Hears when the customer comes back to the app, until the function it gives is called. */
export function onReturnToApp(listener: () => unknown): () => void {
  const changes = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => changes.remove();
}
