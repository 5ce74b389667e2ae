import { captureException } from '@zq-bc/ports';
import type {
  CancellationFeedback,
  IListSubscriptionProvider,
  ISubscriptionRepository,
  PbmAuthorization,
  ProductSearch,
  ProductSearchInput,
  RichSearchInput,
  Subscription,
  SubscriptionChange,
  SubscriptionDetails,
  SubscriptionOrder,
  SubscriptionProduct,
} from '../contracts';
import type { Operations } from '../endpoints.generated';

export const SUBSCRIPTION_MESSAGES = {
  DISASSOCIATE_ADDRESS_ERROR: 'Não foi possível retirar o endereço das suas assinaturas. Tente novamente',
  DISASSOCIATE_PAYMENT_ERROR: 'Não foi possível retirar o cartão das suas assinaturas. Tente novamente',
};

interface Titled {
  subscriptionName: string | null;
  quantityProducts: number | null;
}

const withName = <Record extends Titled>(record: Record) => ({
  ...record,
  name: record.subscriptionName ?? '',
  quantity: record.quantityProducts ?? 0,
});

/** What fails here fails with this message. */
async function orFail<Answer>(message: string, answer: Promise<Answer>): Promise<Answer> {
  return answer.catch(cause => {
    throw new Error(message, { cause });
  });
}

/** The customer's subscriptions on the back end. The session's token goes into each request on its way. */
export class SubscriptionRepository implements ISubscriptionRepository {
  constructor(
    private readonly operations: Operations,
    private readonly subscriptions: IListSubscriptionProvider,
  ) {}

  async getSubscriptions(): Promise<Subscription[]> {
    const answer = this.operations.run('SubscriptionRepository.getSubscriptions');
    const { listSubscriptionsMonorepo } = await orFail('Failed to get subscriptions from server', answer);
    return listSubscriptionsMonorepo.map(withName);
  }

  getSubscriptionById(subscriptionId: number): Promise<SubscriptionDetails> {
    return orFail('Failed to get subscription details from server', this.findSubscription(subscriptionId));
  }

  async update(id: number, data: SubscriptionChange): Promise<boolean | null> {
    const variables = { id, data, token: '' };
    const answer = this.operations.change('SubscriptionRepository.updateSubscription', variables, 'repeat');
    return (await orFail('Erro while trying to update subscription', answer)).updateSubscriptionMonorepo;
  }

  async cancel(id: number, data?: CancellationFeedback): Promise<boolean | null> {
    const key = 'SubscriptionRepository.cancelSubscription';
    const findOut = async () => {
      const isLeft = (await this.getSubscriptions()).some(other => other.id === id);
      return isLeft ? undefined : { subscriptionCancelMonorepo: true };
    };
    const answer = await this.operations.change(key, { id, data }, findOut, {
      isNo: ({ subscriptionCancelMonorepo }) => !subscriptionCancelMonorepo,
    });
    return answer.subscriptionCancelMonorepo;
  }

  async updateProducts(
    subscriptionId: number,
    products: readonly SubscriptionProduct[],
  ): Promise<boolean | null> {
    const variables = {
      subscriptionId,
      products: products.map(({ id, quantity, cpfPbm }) => ({ productId: id, quantity, cpfPbm })),
    };
    const answer = this.operations.change('SubscriptionRepository.updateProducts', variables, 'repeat');
    const message = 'Error while trying to update products';
    return (await orFail(message, answer)).subscriptionUpdateProductsMonorepo;
  }

  async searchProducts(input: ProductSearchInput): Promise<ProductSearch | null> {
    const searchInput = { ...input, isSignable: true };
    return (await this.operations.run('SubscriptionRepository.search', { searchInput })).search;
  }

  async richSearch(input: RichSearchInput): Promise<{ autoCompleteSuggestions: string[] }> {
    const variables = { ...input, enableMarketplace: true };
    return (await this.operations.run('SubscriptionRepository.richSearch', variables)).richSearch;
  }

  async createSubscriptionWithCart(data: SubscriptionOrder): Promise<boolean | null> {
    try {
      const answer = await this.operations.run('SubscriptionRepository.createSubscriptionAndCart', { data });
      return answer.createSubscriptionCart;
    } catch (error) {
      captureException(error);
      return false;
    }
  }

  removeSubscriptionAddress(addressId: string) {
    return this.remove('addressId', addressId, SUBSCRIPTION_MESSAGES.DISASSOCIATE_ADDRESS_ERROR);
  }

  removeSubscriptionCreditCard(walletId: string) {
    return this.remove('walletId', walletId, SUBSCRIPTION_MESSAGES.DISASSOCIATE_PAYMENT_ERROR);
  }

  async pbmAuthorizationsForSubscription(): Promise<PbmAuthorization[]> {
    const answer = this.operations.run('SubscriptionRepository.pbmAuthorizationsForSubscription');
    const message = 'Erro while trying to pbm authorization for subscription';
    return (await orFail(message, answer)).getPbmAuthorizationsForSubscriptionMonorepo;
  }

  async doLogin(): Promise<string> {
    try {
      const nobody = { username: '', password: '', cartToken: '', rcToken: '' };
      return (await this.operations.run('SubscriptionRepository.doLogin', nobody)).login.token;
    } catch (error) {
      console.log('Login Error:', error);
      return '';
    }
  }

  private async findSubscription(subscriptionId: number): Promise<SubscriptionDetails> {
    const key = 'SubscriptionRepository.getSubscriptionById';
    const { subscriptionDetailsMonorepo: found } = await this.operations.run(key, { subscriptionId });
    if (!found) throw new Error(`No subscription ${subscriptionId}`);
    const isCreditCardValid = Boolean(found.creditCard);
    const isAddressValid = Boolean(found.address);
    return {
      ...withName(found),
      isCreditCardValid,
      isAddressValid,
      isValid: isCreditCardValid && isAddressValid,
      products: found.products.map(product => ({ ...product, id: product.productId })),
    };
  }

  private async remove(field: 'addressId' | 'walletId', value: string, failure: string) {
    // biome-ignore lint/plugin: the message says that it failed
    const ok = await this.disassociate(field, value).catch(() => false);
    return { ok, message: ok ? '' : failure };
  }

  private async disassociate(field: 'addressId' | 'walletId', value: string): Promise<boolean> {
    const concerned = this.subscriptions.getSubscriptions().filter(other => other[field] === value);
    if (concerned.length === 0) return true;
    const variables = {
      subscriptionIds: concerned.map(({ id }) => id),
      subscriptionUpdate: { [field === 'walletId' ? 'walletIdMSWallet' : 'addressIdMSCustomers']: '' },
    };
    const answer = await this.operations.change('SubscriptionRepository.disassociate', variables, 'repeat');
    return answer.disassociateFromSubscriptionMonorepo === true;
  }
}
