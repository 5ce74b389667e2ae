import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { RemoteConfigService } from '~/app/core/remote-config';

/** A product as its page gets it. */
export type ProductDetail = NonNullable<QueryData<'product'>['product']>;

const THERMOLABILE = 573;

/** Sold only with a doctor's prescription that stays with the pharmacy. */
export const isControlled = ({ codTarja }: ProductDetail) => codTarja === 3 || codTarja === 4;
/** Has to stay cool on its way. */
export const isThermolabile = ({ cdSubCategoria }: ProductDetail) => cdSubCategoria === THERMOLABILE;
export const needsPrescription = (product: ProductDetail) => product.codTarja === 2 || isControlled(product);

/** Medicines that need special care are sold here only when the shops are ready for it. */
export const isForSale = (product: ProductDetail): boolean =>
  (!isControlled(product) && !isThermolabile(product)) ||
  Container.get(RemoteConfigService).getBoolean('controlled_drug_sale');
