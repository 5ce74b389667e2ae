import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';
import { handleRevalidateCoupon, reloadCoupons, tellApplied } from '../coupon/checkoutCoupons';
import { pickUpAt } from '../delivery/openStoreChoice';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { settleOrderInDoubt } from '../order/settleOrderInDoubt';
import { followPackagePrescriptions, readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { CheckoutContent } from './CheckoutContent';
import { type CheckoutForm, CheckoutPageProvider, type CheckoutVisit } from './CheckoutPageProvider';
import { checkoutEvents } from './checkoutEvents';

export interface CheckoutParams extends CheckoutVisit {
  /** What the pages of pick-up come back with to the open checkout. */
  store?: PickUpStoreFragment;
  checkoutForm?: CheckoutForm;
}

/** Turns the cart into an order: delivery by seller, then payment. */
export class CheckoutPage extends AppPageComponent<PageProps<CheckoutParams>> {
  private readonly provider = Container.get(CheckoutPageProvider);
  private stopReading?: () => void;

  override componentDidMount(): void {
    this.stopReading = Container.get(CartProvider).read();
    Container.get(PurchaseProvider).setState({ objection: undefined });
    settleOrderInDoubt().catch(captureException);
    void Container.get(BenviraProvider).benefitBalanceCheck();
    void this.provider.open(this.props.route.params).then(async () => {
      checkoutEvents.opened();
      await handleRevalidateCoupon();
      if (this.stopReading) tellApplied();
    });
    Navigation.events().bindComponent(this);
  }

  override componentDidUpdate({ route }: PageProps<CheckoutParams>): void {
    const { params } = this.props.route;
    if (params?.store && params !== route.params) pickUpAt(params.store, params.checkoutForm);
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
