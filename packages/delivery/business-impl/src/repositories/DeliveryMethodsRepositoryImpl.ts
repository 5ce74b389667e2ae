/*
 * Passes the payload unchanged to the shipping operation and returns the list inside its answer. A
 * failure rejects with this method's name and keeps the first error as its cause.
 */
import type { DeliveryMethod, DeliveryMethodsController, DeliveryMethodsPayload } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { failAs } from '../failAs';

export class DeliveryMethodsRepositoryImpl implements DeliveryMethodsController {
  constructor(private readonly operations: Operations) {}

  getMethods(payload: DeliveryMethodsPayload): Promise<DeliveryMethod[]> {
    return failAs('DeliveryMethodsRepositoryImpl.getMethods', async () => {
      return (await this.operations.run('DeliveryMethodsRepository.getMethods', payload)).listShipping;
    });
  }
}
