/*
 * Changes quantities and removes products, and keeps in shared state which product is changing and
 * how. The work runs inside whileChanging, which marks the product's code, awaits the work and
 * clears the mark even when it throws; the rows read these marks to show that they wait. Both
 * shouldAllowQtyChange and changeQuantity give up while isBusy, so the check has to end before the
 * change it allows can begin.
 */
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import { formatMoney } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { StateContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { PbmProvider } from '~/app/laboratory';
import { UploadPrescriptionProvider } from '~/app/prescription';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { CART_SCREEN } from '../../freightEvents';
import { AccessAvailabilityProvider } from '../../region';
import { type CartProduct, codeOf } from '../CartProduct';
import { cartEvents } from '../cartEvents';

type Change = 'quantity' | 'removal';

interface CartLinesState {
  /** What is being changed, by the products' codes. */
  changes: Readonly<Record<string, Change>>;
}

/** Changes the cart's rows. A change has ended when the page shows what the back end made of it. */
export class CartLinesProvider extends StateContainer<CartLinesState> {
  state: CartLinesState = { changes: {} };
  private readonly cart = Container.get(CartProvider);

  /** One quantity changes at a time, and only to what the customer's region can get. */
  async shouldAllowQtyChange(product: CartProduct, quantity: number): Promise<boolean> {
    if (this.isBusy()) return false;
    const region = Container.get(AccessAvailabilityProvider);
    // With validation off there is nothing to ask the region, and a quantity of 0 is on its way to
    // a removal.
    if (!region.state.shouldValidateCart || quantity <= 0) return true;
    const [message, event] = [{ offsetHeight: 1 }, { screenName: CART_SCREEN }];
    // The row is marked during the check as well, which holds back quantity changes of other rows
    // until the region has answered.
    return this.whileChanging(product, 'quantity', () =>
      region.validateProductQuantityChange(product, quantity, message, 0, event),
    );
  }

  /** `onProductUpdate` shows what came of it. */
  async changeQuantity(
    product: CartProduct,
    qty: number,
    onProductUpdate: () => Promise<void>,
  ): Promise<void> {
    // Has to be asked before whileChanging, whose own mark would make it true.
    if (this.isBusy()) return;
    cartEvents.quantityChanged(product, qty);
    await this.whileChanging(product, 'quantity', async () => {
      const refusal = await this.findRefusal(product, qty);
      // Compared with undefined because an empty string is a refusal too: it stops the change
      // here, yet shows no error below.
      const isChanged = refusal === undefined && (await this.setQuantity(product, qty));
      // Runs after a refusal or a failed request as well, and before the error is shown.
      await onProductUpdate();
      // The back end may still have been working out the price.
      if (isChanged && !this.hasRightTotal(product, qty)) await onProductUpdate();
      if (refusal) showError(refusal);
    });
  }

  /**
   * Asks for a quantity of 0 and tidies up only once that has succeeded. It doesn't look at
   * isBusy, so it can begin while a quantity is still changing.
   */
  async remove(
    product: CartProduct,
    onProductRemove: (removed: CartProduct) => Promise<void>,
  ): Promise<void> {
    const { sku, skuString } = product;
    await this.whileChanging(product, 'removal', async () => {
      const { error } = await this.cart.setQuantities([{ ...(sku ? { sku } : { skuString }), qty: 0 }]);
      if (error) {
        // The row keeps its mark until the cart has been read again; onProductRemove is not
        // called.
        await this.cart.queryCart();
        return;
      }
      cartEvents.removed(product);
      Container.get(UploadPrescriptionProvider).removeUploadedPrescriptionSku(codeOf(product));
      Container.get(SubscriptionCartProvider).deleteItemSubscriptionCart(String(codeOf(product)));
      await onProductRemove(product);
    });
  }

  isBusy(): boolean {
    const { loading, isSomeProductQuantityAboutToChange } = this.cart.state;
    return loading || isSomeProductQuantityAboutToChange || Object.keys(this.state.changes).length > 0;
  }

  /** A laboratory has a say in how many units it pays for. Gives what it has against them, without a word if the customer has gone. */
  private async findRefusal(product: CartProduct, qty: number): Promise<string | undefined> {
    const session = Container.get(UserProvider);
    if (!product.pbm?.isApplied || !session.isLogged()) return undefined;
    const { sku, skuString } = product;
    const { cartToken } = session.getTokenData() ?? {};
    const units = { sku, skuString, qty, token: session.getToken(), cartToken, addCartQty: false };
    const answer = await Container.get(PbmProvider).authorize(units, CART_SCREEN);
    if (answer.error) return answer.error.isForNobody ? '' : answer.error.message;
    const { status, message } = answer.data.preAuth;
    if (status === PbmStatusType.sucesso) return undefined;
    // An empty message gets the general text too. With ?? it would pass as the silent refusal.
    return message || Localized.strings.errors.genericErrorMessage;
  }

  private async setQuantity(product: CartProduct, qty: number): Promise<boolean> {
    const { sku, skuString, pbm } = product;
    const discount = { isPbmApplied: pbm?.isApplied, idPbm: pbm?.idPbm, programName: pbm?.name };
    const { error } = await this.cart.setQuantities([{ qty, sku, skuString, ...discount }]);
    if (error) return false;
    // Not awaited, so the quantity counts as changed before the subscription's record has
    // followed.
    void Container.get(SubscriptionCartProvider).updateQuantity(String(codeOf(product)), qty);
    return true;
  }

  /**
   * Compares formatted amounts, as raw ones carry rounding noise: 0.1 * 3 is 0.30000000000000004.
   * A line that is gone or has no price counts as right, which spares a second update.
   */
  private hasRightTotal(product: CartProduct, qty: number): boolean {
    const line = this.cart.state.cart?.products.find(other => codeOf(other) === codeOf(product));
    return !line?.price || formatMoney(line.totalPrice.value) === formatMoney(line.price.value * qty);
  }

  private async whileChanging<Result>(
    product: CartProduct,
    change: Change,
    run: () => Promise<Result>,
  ): Promise<Result> {
    const code = codeOf(product);
    // Each code has one entry, so a removal takes the place of a quantity mark on the same row.
    this.setState(({ changes }) => ({ changes: { ...changes, [code]: change } }));
    this.cart.setProductQuantityAboutToChange(true);
    try {
      return await run();
    } finally {
      const { [code]: current, ...others } = this.state.changes;
      // A removal may have begun before the row's last quantity was through.
      if (current === change) this.setState({ changes: others });
      // Asked after the row's own mark is dropped, so the flag stays up only for changes that are
      // still running.
      this.cart.setProductQuantityAboutToChange(Object.keys(this.state.changes).length > 0);
    }
  }
}
