import type { PackageMain } from '@zq-bc/ports';
import { ControlledProvider } from './ControlledProvider';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-controlled/business-impl');
  new ControlledProvider(container).provide();
};

export default main;
