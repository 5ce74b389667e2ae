import { findPackageService } from '@zq-bc/ports';
import { CustomerContainer } from '../customerState';
import { sumReais } from '../format';
import { sellerIsZQ } from './ownSellers';

interface SellerGroup {
  id?: string | null;
  products: readonly { totalPrice?: { value?: number | null } | null }[];
}

interface CartItem {
  sellerId?: string | number | null;
  qty: number;
  unitPrice?: number | null;
}

/** From this many reais on, members of the club pay no freight. */
const FREE_FREIGHT_FROM = 50;

/** Whether the customer belongs to the paid delivery club, and what ships free for a member. */
export class PrimeProvider extends CustomerContainer<{ isPrime: boolean }> {
  state = { isPrime: false };
  private lastQuestion?: object;

  /** Asks the club. Who can't be told stays what they were; a guest is no member. */
  async getIsPrime(): Promise<boolean> {
    const question = {};
    this.lastQuestion = question;
    const club = await findPackageService('OnboardingPrimeController');
    const isPrime = await club?.isPrime().catch(() => this.state.isPrime);
    if (this.lastQuestion === question) this.setState({ isPrime: isPrime ?? false });
    return this.state.isPrime;
  }

  override reset(): void {
    this.lastQuestion = undefined;
    this.resetState();
  }

  isFreeFreight({ id, products }: SellerGroup): boolean {
    const total = sumReais(products.map(({ totalPrice }) => totalPrice?.value ?? 0));
    return this.state.isPrime && sellerIsZQ(id) && total >= FREE_FREIGHT_FROM;
  }

  /** Whether the own sellers' items are worth enough, for members and others alike. */
  hasMinimumValue(items: readonly CartItem[]): boolean {
    const own = items.filter(({ sellerId }) => sellerIsZQ(String(sellerId)));
    return sumReais(own.map(({ qty, unitPrice }) => qty * (unitPrice ?? 0))) >= FREE_FREIGHT_FROM;
  }
}
