import * as SplashScreen from 'expo-splash-screen';

void SplashScreen.preventAutoHideAsync();

/** Fades the picture away that the phone shows while the app starts. */
export function hideSplashScreen(): void {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.hide();
}
