import { Container } from '~/app/core/container';
import {
  type MutationData,
  type MutationVariables,
  mutate,
  query,
  type RequestFailure,
} from '~/app/core/graphql';
import { remoteConfigDefaults } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { SUBSCRIPTION_CONSTANTS, SubscriptionFlags } from '../SubscriptionFlags';
import type { SubscriptionRecord } from './SubscriptionRecord';

type OnError = (error: RequestFailure) => void;
type AddressOrCard = Pick<
  MutationVariables<'update-subscription-details'>['data'],
  'addressIdMSCustomers' | 'walletIdMSWallet'
>;

const { NSS_CANCEL } = SUBSCRIPTION_CONSTANTS.TOGGLES;

/** One subscription: what there is of it, and its changes. */
export class SubscriptionDetailsProvider extends StateContainer<{ isNssEnable: boolean }> {
  /** Whether a cancellation says what the customer thinks of the subscription. */
  state = { isNssEnable: remoteConfigDefaults[NSS_CANCEL] };

  constructor() {
    super();
    void this.refreshStateToggleNSS();
  }

  /** Gives nothing when the request failed, or when there is no such subscription. */
  async getSubscriptionDetails(subscriptionId: number): Promise<SubscriptionRecord | undefined> {
    const answer = await query('subscription-details', { subscriptionId }, { fetchPolicy: 'network-only' });
    return answer.error ? undefined : (answer.data.subscriptionDetails ?? undefined);
  }

  /** `onDone` hears whether it is cancelled. */
  async cancelSubscription(
    { subscriptionId, feedback }: MutationVariables<'subscription-cancel'>,
    onDone: (isCancelled: boolean) => void,
    onError: OnError,
  ): Promise<void> {
    const variables = feedback ? { subscriptionId, feedback: { ...feedback } } : { subscriptionId };
    await mutate('subscription-cancel', variables, {
      onSuccess: ({ subscriptionCancel }) => onDone(subscriptionCancel),
      onError,
      async whenLost(ask) {
        const { listSubscriptions } = await ask('list-subscription');
        const isGone = listSubscriptions.every(entry => entry.subscriptionId !== subscriptionId);
        return isGone ? { subscriptionCancel: true } : undefined;
      },
      isNo: ({ subscriptionCancel }) => !subscriptionCancel,
    });
  }

  async refreshStateToggleNSS(): Promise<void> {
    const isNssEnable = await Container.get(SubscriptionFlags).getFlagOnce('nssCancel', NSS_CANCEL);
    this.setState({ isNssEnable });
  }

  /** Tells whether the subscription now goes to that address, or is paid with that card. */
  async updateCreditCardOrAddressSubscription(id: number, data: AddressOrCard): Promise<boolean> {
    const answer = await mutate('update-subscription-details', { id, data }, { whenLost: 'repeat' });
    return answer?.updateSubscriptionData?.hasBeenUpdated ?? false;
  }

  /** Changes the products. `onDone` hears whether they could be changed. */
  async updateSubscription(
    variables: MutationVariables<'subscription-update-products'>,
    onDone: (
      answer: MutationData<'subscription-update-products'>['subscriptionUpdateProducts'] | undefined,
    ) => void,
    onError: OnError,
  ): Promise<void> {
    await mutate('subscription-update-products', variables, {
      onSuccess: answer => onDone(answer?.subscriptionUpdateProducts),
      onError,
      whenLost: 'repeat',
    });
  }
}
