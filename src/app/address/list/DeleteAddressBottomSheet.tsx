import { Button as DSButton } from '@zq-bc/design-system';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { useCloseOnBack } from '~/app/components/header';
import { Body, H2 } from '~/app/components/typography';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { showAddressSuccess } from '../form/AddressCreatePage';

export interface DeleteAddressParams {
  address: Address;
  addressQtdy: number;
  /** Tells that the address is being removed, or could not be. */
  handleLoading: (isLoading: boolean) => void;
  handleDeleteSuccess: () => void;
}

const event = { eventCategory: 'dado_usuario', eventAction: 'clicou', eventLabel: 'clicou_excluir' };

function describe({ address, addressQtdy }: DeleteAddressParams) {
  const { uniqueAddress, defaultAddress, normalAddress } = Localized.strings.addressDelete;
  if (addressQtdy === 1) return { ...uniqueAddress, eventName: 'excluir_endereco_unico' };
  if (address.isDefault) return { ...defaultAddress, eventName: 'excluir_endereco_principal' };
  return { ...normalAddress, eventName: 'address_remove_click' };
}

function Confirmation({ params, routeKey }: { params: DeleteAddressParams; routeKey: string }) {
  const { address, handleLoading, handleDeleteSuccess } = params;
  const { title, description, eventName } = describe(params);
  const { actions, alert } = Localized.strings.addressDelete;
  const close = () => void Navigation.close(routeKey);
  useCloseOnBack(true, close);

  function remove() {
    Container.get(AnalyticsService).sendEvent(eventName, event);
    close();
    const onSuccess = () => {
      handleDeleteSuccess();
      showAddressSuccess(alert.success);
    };
    const onError = ({ message }: Error) => {
      handleLoading(false);
      FlashMessageService.show({ type: FlashMessageType.Error, message });
    };
    const onStart = () => handleLoading(true);
    void Container.get(UserProvider).deleteAddress(onStart, onSuccess, onError, String(address.id));
  }
  return (
    <BottomSheet onClose={close}>
      <View style={{ gap: 16, padding: 16 }}>
        <H2 center>{title}</H2>
        <Body center>{description || `${address.street}, ${address.number}`}</Body>
        <DSButton fullWidth label={actions.delete} onPress={remove} />
        <DSButton fullWidth styleType="secondary" label={actions.back} onPress={close} />
      </View>
    </BottomSheet>
  );
}

/** Asks before an address goes. */
export class DeleteAddressBottomSheet extends AppPageComponent<PageProps<DeleteAddressParams>> {
  override render() {
    const { params, key } = this.props.route;
    return params ? <Confirmation params={params} routeKey={key} /> : null;
  }
}
