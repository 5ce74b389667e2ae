import * as SplashScreen from 'expo-splash-screen';

// It stays until the app says that there is something to see.
void SplashScreen.preventAutoHideAsync();

/** Fades the picture away that the phone shows while the app starts. */
export function hideSplashScreen(): void {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.hide();
}
