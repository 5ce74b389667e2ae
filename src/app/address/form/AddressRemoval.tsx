import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { AlertContent, AlertContentSubscription } from '~/app/components/alert-content';
import { ModalComponent } from '~/app/components/modal';
import { Body, BodyBold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { toSubscriptions } from '~/app/core/navigation';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';

interface AddressRemovalProps {
  address: Address;
  /** The customer has asked for it. */
  isWanted: boolean;
  onEnd: () => void;
  onRemoved: () => void;
}

/** A subscription keeps its address; the customer changes it there first. */
function SubscriptionNotice({ address, onEnd }: Pick<AddressRemovalProps, 'address' | 'onEnd'>) {
  const { title, titleForMulti, buttonDescription } = Localized.strings.addressList.subscriptionAddress;
  const { description, link } = Localized.strings.addressDelete.subscriptions;
  const names = address.subscriptions.map(({ name }) => name);
  const openSubscriptions = () => {
    onEnd();
    toSubscriptions()?.();
  };
  return (
    <AlertContentSubscription
      title={names.length > 1 ? titleForMulti : title}
      descriptionSubscrible={`${names.join(', \n')}.`}
      name={buttonDescription}
      onTapSite={openSubscriptions}
    >
      <Body>
        {description} <BodyBold>{link}</BodyBold>
      </Body>
    </AlertContentSubscription>
  );
}

/** Asks before the address goes, or says why it stays. */
export function AddressRemoval({ address, isWanted, onEnd, onRemoved }: AddressRemovalProps) {
  const [loading, submit] = useSubmission();
  const { isDefault, isInActiveSubscription } = address;
  const { errors, success } = Localized.strings.addressUpdate;
  const isRefused = isDefault && !isInActiveSubscription;

  const refuse = useEffectEvent(() => {
    showError(errors.deletePrincipal);
    onEnd();
  });
  useEffect(() => {
    if (isWanted && isRefused) refuse();
  }, [isWanted, isRefused]);

  async function remove() {
    addressEvents.removedFromForm();
    const onSuccess = () => {
      onEnd();
      onRemoved();
      FlashMessageService.show({ type: FlashMessageType.Success, message: success.delete });
    };
    const onError = ({ message }: Error) => showError(message);
    await Container.get(UserProvider).deleteAddress(undefined, onSuccess, onError, String(address.id));
  }
  return (
    <ModalComponent isVisible={isWanted && !isRefused} onClose={onEnd}>
      {isInActiveSubscription ? (
        <SubscriptionNotice address={address} onEnd={onEnd} />
      ) : (
        <AlertContent
          title={Localized.strings.addressList.remove.title}
          loading={loading}
          neutral={{ onTap: onEnd }}
          alert={{ onTap: () => void submit(remove) }}
        />
      )}
    </ModalComponent>
  );
}
