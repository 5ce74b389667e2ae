import { AppState, type AppStateStatus } from 'react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { UploadPrescriptionProvider } from '~/app/prescription';
import { CartContent } from './CartContent';
import { CartPageProvider } from './CartPageProvider';

export interface CartParams {
  /** A link gives them to a customer who is about to send the product's prescription outside the app. */
  sku?: string;
  controlled?: string;
}

/** The customer's cart, by seller. */
export class CartPage extends AppPageComponent<PageProps<CartParams>> {
  private readonly provider = Container.get(CartPageProvider);
  private appState = AppState.currentState;
  private listener?: { remove(): void };

  override componentDidMount(): void {
    void this.provider.open();
    this.listener = AppState.addEventListener('change', this.handleAppStateChange);
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    void this.provider.appear();
  }

  override componentDidDisappear(): void {
    this.provider.disappear();
  }

  override componentWillUnmount(): void {
    this.listener?.remove();
    void this.provider.leave();
  }

  override render() {
    return <CartContent />;
  }

  private handleAppStateChange = (next: AppStateStatus): void => {
    const { sku, controlled } = this.props.route.params ?? {};
    const isBack = this.appState !== 'active' && next === 'active';
    this.appState = next;
    if (!isBack || !sku || !controlled) return;
    void Container.get(UploadPrescriptionProvider).saveUploadedPrescriptionSku(sku, 0);
  };
}
