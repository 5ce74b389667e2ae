import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { handleRevalidateCoupon, reloadCoupons, tellApplied } from '../coupon/checkoutCoupons';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { settleOrderInDoubt } from '../order/settleOrderInDoubt';
import { followPackagePrescriptions, readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { CheckoutContent } from './CheckoutContent';
import { CheckoutPageProvider } from './CheckoutPageProvider';
import { checkoutEvents } from './checkoutEvents';

/** Turns the cart into an order: delivery by seller, then payment. */
export class CheckoutPage extends AppPageComponent {
  private readonly provider = Container.get(CheckoutPageProvider);
  private stopReading?: () => void;

  override componentDidMount(): void {
    this.stopReading = Container.get(CartProvider).read();
    Container.get(PurchaseProvider).setState({ objection: undefined });
    settleOrderInDoubt().catch(captureException);
    void Container.get(BenviraProvider).benefitBalanceCheck();
    void this.provider.open().then(async () => {
      checkoutEvents.opened();
      await handleRevalidateCoupon();
      if (this.stopReading) tellApplied();
    });
    Navigation.events().bindComponent(this);
  }

  /** The customer may have changed the cart on the way. */
  override componentDidAppear(): void {
    reloadCoupons();
    if (this.provider.state.isOpening) {
      void readPackagePrescriptions();
      return;
    }
    void followPackagePrescriptions();
    void this.provider.reloadCart();
  }

  override componentWillUnmount(): void {
    this.stopReading?.();
    this.stopReading = undefined;
  }

  override render() {
    return <CheckoutContent />;
  }
}
