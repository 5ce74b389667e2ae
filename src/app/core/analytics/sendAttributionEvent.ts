import { logEvent } from '~/platform/attribution';
import { Container } from '../container';
import { LocalDataSource } from '../storage';

/** Tells the attribution service, under the id by which it knows this device. */
export async function sendAttributionEvent(name: `af_${string}`, values: object): Promise<void> {
  const af_id = await Container.get(LocalDataSource).get<string>('appsFlyerUID');
  await logEvent(name, { af_id, ...values });
}
