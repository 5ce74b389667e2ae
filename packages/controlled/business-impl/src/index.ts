/*
 * Registers this package's services in the container that it is given.
 */
import type { PackageMain } from '@zq-bc/ports';
import { Provider } from './Provider';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-controlled/business-impl');
  new Provider(container).provide();
};

export default main;
