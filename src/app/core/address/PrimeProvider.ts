import { packageService } from '@zq-bc/ports';
import { StateContainer } from '../StateContainer';
import { sellerIsZQ } from './ownSellers';

interface SellerGroup {
  id?: string | null;
  products: readonly { totalPrice?: { value?: number | null } | null }[];
}

interface CartItem {
  sellerId?: string | null;
  qty: number;
  unitPrice: number;
}

/** From this many cents on, members of the club pay no freight. */
const FREE_FREIGHT_FROM = 50_00;

/** Reais as whole cents, which add up exactly. What is no number counts nothing. */
const toCents = (reais?: number | null) => Math.round((reais ?? 0) * 100) || 0;
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Whether the customer belongs to the paid delivery club, and what ships free for a member. */
export class PrimeProvider extends StateContainer<{ isPrime: boolean }> {
  state = { isPrime: false };

  async getIsPrime(): Promise<boolean> {
    const isPrime = (await packageService('OnboardingPrimeController')?.isPrime()) ?? false;
    this.setState({ isPrime });
    return isPrime;
  }

  isFreeFreight({ id, products }: SellerGroup): boolean {
    const total = sum(products.map(({ totalPrice }) => toCents(totalPrice?.value)));
    return this.state.isPrime && sellerIsZQ(id) && total >= FREE_FREIGHT_FROM;
  }

  /** Whether the own sellers' items are worth enough, for members and others alike. */
  hasMinimumValue(items: readonly CartItem[]): boolean {
    const own = items.filter(({ sellerId }) => sellerIsZQ(sellerId));
    return sum(own.map(({ qty, unitPrice }) => toCents(qty * unitPrice))) >= FREE_FREIGHT_FROM;
  }

  clear(): void {
    this.setState({ isPrime: false });
  }
}
