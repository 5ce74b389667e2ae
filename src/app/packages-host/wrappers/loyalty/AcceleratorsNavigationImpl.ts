import type { AcceleratorItem, AcceleratorsNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { openAccelerator } from '~/app/loyalty/shared';

export class AcceleratorsNavigationImpl implements AcceleratorsNavigation {
  navigateToAccelerators(item: AcceleratorItem): void {
    openAccelerator(item);
  }
}
