import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import type { QueryData } from '~/app/core/graphql';
import { isOn } from '~/app/core/remote-config';
import { isControlledMedicine } from '~/app/prescription';

/** A product as its page gets it. */
export type ProductDetail = NonNullable<QueryData<'product'>['product']>;

export const needsPrescription = (product: ProductDetail) =>
  product.codTarja === 2 || isControlledMedicine(product);
/** The brand's own site takes the prescription, in place of the app. */
export const isPrescriptionSentOutside = (product: ProductDetail): boolean =>
  needsPrescription(product) && isOn('controlled_disable_new_upload_prescription');

/** Medicines that need special care are sold here only when the shops are ready for it. */
export const isForSale = (product: ProductDetail): boolean =>
  (!isControlledMedicine(product) && !isThermolabile(product)) || isOn('controlled_drug_sale');
