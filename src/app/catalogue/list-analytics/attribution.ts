import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import { logEvent } from '~/platform/attribution';
import type { Product } from '../Product';

const LIMIT = 115;

const join = (values: (string | number)[]) => values.join(', ').slice(0, LIMIT);

/** The products of a list as the attribution service takes them. */
export const attributionContent = (products: readonly Product[]) => ({
  af_content_list: join(products.map(({ sku }) => sku)),
  af_content_type: join(products.map(({ categoria }) => categoria)),
});

/** Tells the attribution service, under the id by which it knows this device. */
export async function sendAttributionEvent(
  name: 'af_list_view' | 'af_search',
  values: object,
): Promise<void> {
  const af_id = await Container.get(LocalDataSource).get<string>('appsFlyerUID');
  await logEvent(name, { af_id, ...values });
}
