/*
 * Registers the hub's navigation service with the container. The `Navigator` is injected inside
 * the factory, so it is first asked for when the factory runs, not while packages are still
 * registering.
 */
import type { PackageMain } from '@zq-bc/ports';
import { HomeScreenNavigationImpl } from './HomeScreenNavigationImpl';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-hub/business-impl');
  container.single('HomeScreenNavigation', () => new HomeScreenNavigationImpl(container.inject('Navigator')));
};

export default main;
