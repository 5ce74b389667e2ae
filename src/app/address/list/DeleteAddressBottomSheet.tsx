import { Button, TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Body, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { showError } from '~/app/core/messages';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { addressEvents } from '../addressEvents';
import { showAddressSuccess } from '../form/showAddressSuccess';

export interface DeleteAddressParams {
  address: Address;
  addressQtdy: number;
  /** Tells that the address is being removed, or could not be. */
  handleLoading: (isLoading: boolean) => void;
  handleDeleteSuccess: () => void;
}

function describe({ address, addressQtdy }: DeleteAddressParams) {
  const { uniqueAddress, defaultAddress, normalAddress } = Localized.strings.addressDelete;
  if (addressQtdy === 1) return uniqueAddress;
  return address.isDefault ? defaultAddress : normalAddress;
}

function Confirmation(params: DeleteAddressParams) {
  const { address, handleLoading, handleDeleteSuccess } = params;
  const { title, description } = describe(params);
  const { actions, alert } = Localized.strings.addressDelete;
  const close = useClosePage();

  function remove() {
    addressEvents.removed(address, params.addressQtdy);
    close();
    const onSuccess = () => {
      handleDeleteSuccess();
      showAddressSuccess(alert.success);
    };
    const onError = ({ message }: Error) => {
      handleLoading(false);
      showError(message);
    };
    const onStart = () => handleLoading(true);
    void Container.get(UserProvider).deleteAddress(onStart, onSuccess, onError, String(address.id));
  }
  return (
    <BottomSheet onClose={close}>
      <View style={{ gap: 16, padding: 16 }}>
        <TitleFocus>
          <H2 center>{title}</H2>
        </TitleFocus>
        <Body center>{description || `${address.street}, ${address.number}`}</Body>
        <Button fullWidth label={actions.delete} onPress={remove} />
        <Button fullWidth styleType="secondary" label={actions.back} onPress={close} />
      </View>
    </BottomSheet>
  );
}

/** Asks before an address goes. */
export const DeleteAddressBottomSheet = ({ route: { params } }: PageProps<'DeleteAddressBottomSheet'>) =>
  params ? <Confirmation {...params} /> : null;
