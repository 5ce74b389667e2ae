// The loyalty programme's app as an app of its own. No part of the shop.
import { reportFailuresTo } from '@zq-bc/ports';
import { AppRegistry, Platform, type RootTag } from 'react-native';
import { captureException } from '~/app/core/logging';
import { registerFonts } from '~/assets/fonts';
import { keepOutOfBackups } from '~/platform/backup';
import { registerPressKeys } from '~/platform/pressKeys';
import { lendPlatform } from './lendPlatform';
import { finishSignIn } from './signInPages';
import { ZoltApp } from './ZoltApp';

// The phones' projects, as the toolkit generates them, ask for this name.
AppRegistry.registerComponent('main', () => ZoltApp);

reportFailuresTo(captureException);
registerFonts();
registerPressKeys();
lendPlatform();
keepOutOfBackups().catch(captureException);

if (Platform.OS === 'web' && !finishSignIn()) {
  const root = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication('main', { initialProps: {}, rootTag: root });
}
