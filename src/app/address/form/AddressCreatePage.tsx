import { useSubmission } from '@zq-bc/ports';
import { isSameAddress } from '@zq-bc-account/business-impl/contracts';
import { Root } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import type { AddressFields } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';
import { AddressForm, type AddressSubmit } from './AddressForm';
import { showAddressSuccess } from './showAddressSuccess';

export interface AddressCreateParams {
  addressPreLoaded?: AddressFields & { isDefault?: boolean };
  /** The flow that needs the address. */
  from?: string;
  subscriptionId?: number;
  /** Takes the new address, while the customer is still here. */
  handleSuccess?: (address: Address) => void;
  /** Shows the address book anew, wherever the customer is by then. */
  reloadBook?: () => void;
  /** Key of the step before, which goes together with this page. */
  previous?: string;
}

/** Takes a new address. */
export function AddressCreatePage({ route: { params = {}, key } }: PageProps<'AddressCreatePage'>) {
  const [loading, run] = useSubmission();
  const { create, success } = Localized.strings.addressCreate;
  useVisitEffect(addressEvents.newFormOpened);

  const save: AddressSubmit = async (address, subscriptionId) => {
    const variables = { address, subscriptionId };
    const answer = await mutate('create-address', variables, {
      async whenLost(ask) {
        const { addresses } = await ask('address');
        const createAddress = addresses.find(other => isSameAddress(other, address));
        return createAddress && { createAddress };
      },
    });
    if (!answer) return;
    addressEvents.added(params.from);
    const isOpen = Navigation.close(key);
    const isStepOpen = Boolean(params.previous && Navigation.close(params.previous));
    showAddressSuccess(success);
    // The first one is the default address from now on.
    Container.get(UserProvider).getUserAddress().catch(captureException);
    params.reloadBook?.();
    if (isOpen || isStepOpen) params.handleSuccess?.(answer.createAddress);
  };
  return (
    <Root>
      <AddressForm
        data={params.addressPreLoaded}
        subscriptionId={params.subscriptionId}
        submitButtonLabel={create}
        loading={loading}
        onSubmit={(...address) => run(() => save(...address))}
      />
      {loading && <OverlayLoading hasSpinner={false} />}
    </Root>
  );
}
