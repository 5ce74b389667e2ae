import type {
  IPBMDiscountController,
  PbmActivation,
  PbmDiscountSubscriber,
} from '@zq-bc-subscription/business-impl/contracts';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import { removeMaskCpf } from '~/app/core/format';
import { PbmProvider } from '~/app/laboratory';
import { SubscriptionCartProvider } from '~/app/subscriptions';

const REFUSED = 'Desconto não aplicado. Informe o CPF cadastrado no programa de laboratório ou cadastre-se.';

const nobody: PbmDiscountSubscriber = { onLoad() {}, onSuccess() {}, onError() {} };

/** Activates a laboratory's discount for a product that is being subscribed. */
export class PBMDiscountControllerImpl implements IPBMDiscountController {
  private subscriber = nobody;

  subscribe(subscriber: PbmDiscountSubscriber): void {
    this.subscriber = subscriber;
  }

  unsubscribe(): void {
    this.subscriber = nobody;
  }

  activatePbm({ sku, cpf, quantity, origin }: PbmActivation): void {
    const { simpleProductList } = Container.get(CartProvider).state;
    const held = simpleProductList.find(product => String(product.sku) === sku)?.qty ?? 0;
    const activate = Container.get(PbmProvider).activatePbm(
      {
        onSuccess: ({ activatePbm }) => {
          if (activatePbm?.status !== PbmStatusType.sucesso) {
            this.subscriber.onError(REFUSED);
            return;
          }
          if (origin === 'PDP') Container.get(PbmProvider).handleActivatePbmDiscount(activatePbm);
          else Container.get(SubscriptionCartProvider).handleActivatePbmDiscount();
          this.subscriber.onSuccess(true);
        },
        onError: () => this.subscriber.onError(REFUSED),
      },
      'SubscriptionCustomize',
    );
    this.subscriber.onLoad();
    void activate({
      sku: Number(sku),
      skuString: sku,
      cpf: cpf && removeMaskCpf(cpf),
      qty: origin === 'PDP' ? held + quantity : quantity,
    });
  }
}
