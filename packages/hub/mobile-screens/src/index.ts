/*
 * Registers the hub's home screen and the factory of its content. The screen's module is imported
 * through a function, so it needn't load at startup.
 */
import { addScreens, type PackageMain } from '@zq-bc/ports';
import { HomeContentFactoryImpl } from './HomeContentFactoryImpl';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-hub/mobile-screens');
  addScreens(container, () => import('./HomeScreen'), [
    ['hub/home-screen', 'HomeScreen', '', { hasOwnHeader: true, groupName: 'Home' }],
  ]);
  container.single('HomeContetFactory', () => new HomeContentFactoryImpl());
};

export default main;
