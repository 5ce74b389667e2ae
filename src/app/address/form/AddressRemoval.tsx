import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AlertContent } from '~/app/components/alert-content';
import { Button } from '~/app/components/button';
import { ModalComponent } from '~/app/components/modal';
import { Body, BodyBold, H3 } from '~/app/components/typography';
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
  const names = address.subscriptions.map(({ name }) => name);
  const openSubscriptions = () => {
    onEnd();
    toSubscriptions()?.();
  };
  return (
    <View style={{ gap: 16 }}>
      <H3>{names.length > 1 ? titleForMulti : title}</H3>
      <BodyBold>{`${names.join(', \n')}.`}</BodyBold>
      <Body>
        {Localized.strings.addressDelete.subscriptions.description}{' '}
        <BodyBold>{Localized.strings.addressDelete.subscriptions.link}</BodyBold>
      </Body>
      <Button.Secondary expanded text={buttonDescription} onTap={openSubscriptions} />
    </View>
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
