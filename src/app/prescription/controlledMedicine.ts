import { isOn } from '~/app/core/remote-config';

interface Medicine {
  /** The stripe on its box, a number or its digit. */
  codTarja?: string | number | null;
}

/** Sold only with a prescription that stays with the pharmacy. */
export const isControlledMedicine = ({ codTarja }: Medicine): boolean => [3, 4].includes(Number(codTarja));

/** Before it goes into the cart, the customer says how they want it and, for a delivery, sends the prescription. */
export const needsPurchaseSteps = (medicine: Medicine): boolean =>
  isControlledMedicine(medicine) && isOn('appsq5_220_deliveryv3');
