import type { CartRepository, CartResult } from '@zq-bc/ports';
import { resetWithCustomer } from '~/app/core/customerState';

export class CartRepositoryImpl implements CartRepository {
  private result: CartResult | null = null;

  constructor() {
    resetWithCustomer(() => {
      this.result = null;
    });
  }

  setCart(result: CartResult): void {
    this.result = result;
  }

  getCart(): CartResult | null {
    return this.result;
  }
}
