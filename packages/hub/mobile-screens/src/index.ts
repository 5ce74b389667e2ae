import { type PackageMain, ScreenInfo } from '@zq-bc/ports';
import { HomeContentFactoryImpl } from './HomeContentFactoryImpl';
import { HomeScreen } from './HomeScreen';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-hub/mobile-screens');
  container
    .inject('NavigationMapWriter')
    .addScreen(new ScreenInfo('hub/home-screen', HomeScreen, undefined, 'Home', false));
  container.single('HomeContetFactory', () => new HomeContentFactoryImpl());
};

export default main;
