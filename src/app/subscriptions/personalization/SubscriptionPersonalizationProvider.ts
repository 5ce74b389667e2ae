import { type MutationData, type MutationVariables, mutate, type RequestFailure } from '~/app/core/graphql';

type Update = MutationData<'update-subscription-details'>['updateSubscriptionData'];

/** Gives subscriptions their names. */
export class SubscriptionPersonalizationProvider {
  async updateSubscription(
    variables: MutationVariables<'update-subscription-details'>,
    callback: (error: RequestFailure | undefined, update: Partial<Update>) => void,
  ): Promise<void> {
    await mutate('update-subscription-details', variables, {
      onSuccess: answer => callback(undefined, answer?.updateSubscriptionData ?? {}),
      onError: error => callback(error, {}),
      whenLost: 'repeat',
    });
  }
}
