import { GoneError, knownAfter, useSubmission } from '@zq-bc/ports';
import type { AddressInput } from '@zq-bc-account/business-impl/contracts';
import { useRef, useState } from 'react';
import { useCloseOnBack } from '~/app/components/header';
import { Root } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { OverlayLoading } from '~/app/components/loading';
import { LoginAbove, useIsAskedBack } from '~/app/components/login-guard';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import {
  FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
  showError,
} from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { type Address, readCorrected, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';
import { AddressForm, type AddressSubmit } from './AddressForm';
import { AddressRemoval } from './AddressRemoval';
import { showAddressSuccess } from './showAddressSuccess';

export interface AddressUpdateParams {
  address: Address;
  /** It is to become the default address with this change. */
  asDefault?: boolean;
  /** The flow that changes the address; "subscription" has its own messages. */
  from?: string;
  subscriptionId?: number;
  subscriptionAddress?: Address | null;
  handleUpdateSuccess?: (address: Address) => void;
  handleDeleteSuccess?: () => void;
}

const toNumber = (id: string) => (/^\d+$/.test(id) ? Number(id) : null);

function tellSubscriber(hasSaved: boolean): void {
  const { updateSuccess, updateError } = Localized.strings.subscriptions.edit;
  const { addressMessage: message, icon } = hasSaved ? updateSuccess : updateError;
  FlashMessageService.show({
    type: hasSaved ? FlashMessageType.Success : FlashMessageType.Error,
    message,
    icon,
    offsetHeight: hasSaved ? 80 : 55,
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });
}

function KnownAddress({ params, routeKey }: { params: AddressUpdateParams; routeKey: string }) {
  const [loading, run] = useSubmission();
  const [isRemoving, setRemoving] = useState(false);
  const { address, from, subscriptionId, subscriptionAddress, handleUpdateSuccess } = params;
  const { success, errors, ...labels } = Localized.strings.addressUpdate;
  /** What may hold: the address as it was opened, and what was sent since without an answer. */
  const known = useRef<readonly AddressInput[]>([address]);
  const [canRemove] = useState(() => !isOn('enable_checkout_address_edit'));
  // As the header's button does
  useCloseOnBack(true, () => Navigation.showOverlay('AddressFormBottomSheet'));

  async function send(typed: AddressInput, subscription?: number) {
    const addressIdString = String(address.id);
    const variables = {
      addressId: toNumber(addressIdString),
      addressIdString,
      address: await readCorrected(addressIdString, typed, known.current),
      subscriptionId: subscription,
    };
    return mutate('update-address', variables, {
      whenLost: 'repeat',
      onError: failure => {
        known.current = knownAfter(known.current, typed, failure);
      },
    });
  }
  const save: AddressSubmit = async (typed, subscription) => {
    const answer = await send(typed, subscription).catch((failure: Error) =>
      failure instanceof GoneError ? failure : undefined,
    );
    if (answer instanceof GoneError) {
      Navigation.close(routeKey);
      showError(answer.message);
      params.handleDeleteSuccess?.();
      return;
    }
    // Whose session has ended logs in and tries again.
    if (!answer && !Container.get(UserProvider).isLogged()) return;
    // What was typed stays for another try.
    if (answer) {
      Navigation.close(routeKey);
      addressEvents.changed();
    }
    const isSubscriptions = subscription !== undefined || address.id === subscriptionAddress?.id;
    if (from === 'subscription' && isSubscriptions) tellSubscriber(Boolean(answer));
    else if (!answer) showError(errors.update);
    else {
      showAddressSuccess(success.update);
      handleUpdateSuccess?.(answer.updateAddress);
    }
  };
  return (
    <>
      <AddressForm
        data={{ ...address, isDefault: address.isDefault || Boolean(params.asDefault) }}
        subscriptionId={subscriptionId}
        subscriptionAddress={subscriptionAddress}
        submitButtonLabel={labels.save}
        loading={loading}
        onSubmit={(...changed) => run(() => save(...changed))}
      >
        {canRemove && <LinkButton alert expanded text={labels.remove} onTap={() => setRemoving(true)} />}
      </AddressForm>
      {loading && <OverlayLoading hasSpinner={false} />}
      <AddressRemoval
        address={address}
        isWanted={isRemoving}
        onEnd={() => setRemoving(false)}
        onRemoved={() => {
          params.handleDeleteSuccess?.();
          Navigation.close(routeKey);
        }}
      />
    </>
  );
}

/** Changes an address, or removes it. */
export function AddressUpdatePage({ route: { params, key } }: PageProps<'AddressUpdatePage'>) {
  const isLogged = useContainer(UserProvider, state => Boolean(state.user));
  const isAskedBack = useIsAskedBack();
  useVisitEffect(addressEvents.formOpened);
  if (!params) return null;
  return (
    <Root>
      {isAskedBack && <LoginAbove />}
      {isLogged || isAskedBack ? (
        <KnownAddress params={params} routeKey={key} />
      ) : (
        <Body>{Localized.strings.addressUpdate.loggedOut}</Body>
      )}
    </Root>
  );
}
