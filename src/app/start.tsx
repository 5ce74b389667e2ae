import { AppRegistry, Platform, type RootTag } from 'react-native';
import { registerFonts } from '~/assets/fonts';
import { registerPressKeys } from '~/platform/pressKeys';
import { bootstrapApp, configureApp } from './core/startup';
import { App, answerInBackground, withAppProviders } from './navigation';

const APP_KEY = 'QuorCalmitovMobile';

type LaunchParameters = Parameters<typeof AppRegistry.runApplication>[1];

async function startUp(parameters: LaunchParameters): Promise<void> {
  try {
    await configureApp();
    AppRegistry.registerComponent(APP_KEY, () => withAppProviders(App));
    AppRegistry.runApplication(APP_KEY, parameters);
  } catch (error) {
    console.log('ZRN.AppRegistry.registerRunnable.error', error);
  }
}

registerFonts();
registerPressKeys();
bootstrapApp();
answerInBackground();
AppRegistry.registerRunnable(APP_KEY, startUp);

if (Platform.OS === 'web') {
  const root = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(APP_KEY, { initialProps: {}, rootTag: root });
} else {
  // The phones' projects, as the toolkit generates them, ask for "main".
  AppRegistry.registerRunnable('main', parameters => AppRegistry.runApplication(APP_KEY, parameters));
}
