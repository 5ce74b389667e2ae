import { isControlledMedicine } from '@zq-bc-delivery/business-impl/contracts';
import { isOn } from '~/app/core/remote-config';

export { isControlledMedicine };

/** Before it goes into the cart, the customer says how they want it and, for a delivery, sends the prescription. */
export const needsPurchaseSteps = (medicine: { codTarja?: string | number | null }): boolean =>
  isControlledMedicine(medicine) && isOn('appsq5_220_deliveryv3');
