import { BackHandler } from 'react-native';

/** Told of Android's back button, the latest listener first, until one answers true. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
