/*
 * Fetches the shipping methods for a cart.
 */
import type { DeliveryMethod, DeliveryMethodsController, DeliveryMethodsPayload } from '../../contracts';
import { failAs } from '../failAs';

export class DeliveryMethodsControllerImpl implements DeliveryMethodsController {
  /**
   * The repository is typed with the controller's own contract, so the two must keep the same
   * `getMethods` signature.
   */
  constructor(private readonly repository: DeliveryMethodsController) {}

  getMethods(payload: DeliveryMethodsPayload): Promise<DeliveryMethod[]> {
    return failAs('getMethods', () => this.repository.getMethods(payload));
  }
}
