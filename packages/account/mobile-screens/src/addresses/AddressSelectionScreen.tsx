import { Button } from '@zq-bc/design-system';
import { Frame, Loaded, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { RadioOption } from '../components/RadioOption';
import { useList } from '../components/useList';
import { AddressCard } from './AddressCard';

/** Has the customer choose an address for whoever asked. */
export function AddressSelectionScreen({ route }: ScreenProps<'account/address/addresses-selection-screen'>) {
  const controller = useRefInject('AddressSelectorController');
  const analytics = useRefInject('AnalyticsAccountController');
  const list = useList(controller, () => controller.getAddresses());
  const select = (id: string) => {
    void analytics.getEvent('AddressSelectionScreen', 'AddressItemClick')();
    controller.selectAddress(id);
  };
  return (
    <Frame title="Qual endereço você quer usar?">
      <Loaded
        load={list}
        symbol="zqicon-location"
        failure="Não conseguimos carregar seus endereços."
        empty="Você ainda não tem endereços."
      >
        {addresses =>
          addresses.map(address => (
            <AddressCard key={address.id} address={address}>
              <RadioOption
                label={`Usar ${address.name || 'este endereço'}`}
                selected={address.id === route.params?.selectedAddressId}
                onPress={() => select(address.id)}
              />
            </AddressCard>
          ))
        }
      </Loaded>
      <Button
        fullWidth
        styleType="secondary"
        label="Adicionar endereço"
        onPress={() => controller.navigateToSearchByZipCodeScreen()}
      />
    </Frame>
  );
}
