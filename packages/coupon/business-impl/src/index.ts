import type { PackageMain } from '@zq-bc/ports';
import { Provider } from './Provider';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-coupon/business-impl');
  new Provider(container).provide();
};

export default main;
