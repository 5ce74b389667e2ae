import type {
  IPBMDiscountController,
  PbmActivation,
  PbmDiscountSubscriber,
} from '@zq-bc-subscription/business-impl/contracts';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import { removeMaskCpf } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { joinProgramme, PbmProvider } from '~/app/laboratory';
import { countUnits, SubscriptionCartProvider } from '~/app/subscriptions';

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

  activatePbm(activation: PbmActivation): void {
    this.subscriber.onLoad();
    void this.activate(activation);
  }

  private async activate(activation: PbmActivation): Promise<void> {
    const { sku, cpf, quantity, origin, pbmExternalSignUpUrl } = activation;
    const isStillOpen = Navigation.watchTop();
    const product = { sku: Number(sku), skuString: sku };
    const { inCart, added } = countUnits({
      product: { ...product, qty: quantity },
      from: origin === 'PDP' ? 'PDP' : 'CartPage',
    });
    const units = { ...product, cpf: cpf && removeMaskCpf(cpf), qty: inCart + added };
    const answer = await Container.get(PbmProvider).activate(units, 'SubscriptionCustomize');
    if (answer.error) {
      // No answer is no refusal.
      this.subscriber.onError(
        answer.error.isRefusal ? Localized.strings.pbm.notApplied : answer.error.message,
      );
      return;
    }
    const { activatePbm: result } = answer.data;
    if (result.status !== PbmStatusType.sucesso) {
      this.subscriber.onError(Localized.strings.pbm.notApplied);
      if (result.status === PbmStatusType.cadastro && cpf && isStillOpen()) {
        const discounted = { ...product, pbmExternalSignUpUrl };
        joinProgramme(result, discounted, cpf, () => this.activatePbm(activation));
      }
      return;
    }
    if (origin === 'PDP') Container.get(PbmProvider).handleActivatePbmDiscount(result);
    else Container.get(SubscriptionCartProvider).handleActivatePbmDiscount();
    this.subscriber.onSuccess(true);
  }
}
