import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { AccountFrame } from '../components/AccountFrame';
import { ListBody } from '../components/ListBody';
import { RadioOption } from '../components/RadioOption';
import { useList } from '../components/useList';
import { AddressCard } from './AddressCard';

/** Has the customer choose an address for whoever asked. */
export function AddressSelectionScreen({ route }: ScreenProps<{ selectedAddressId?: string }>) {
  const controller = useRefInject('AddressSelectorController');
  const analytics = useRefInject('AnalyticsAccountController');
  const list = useList(controller, () => controller.getAddresses());
  const select = (id: string) => {
    void analytics.getEvent('AddressSelectionScreen', 'AddressItemClick')();
    controller.selectAddress(id);
  };
  return (
    <AccountFrame title="Qual endereço você quer usar?">
      <ListBody
        list={list}
        failure="Não conseguimos carregar seus endereços."
        empty="Você ainda não tem endereços."
      >
        {address => (
          <AddressCard key={address.id} address={address}>
            <RadioOption
              label={`Usar ${address.name || 'este endereço'}`}
              selected={address.id === route.params?.selectedAddressId}
              onPress={() => select(address.id)}
            />
          </AddressCard>
        )}
      </ListBody>
      <Button
        fullWidth
        styleType="secondary"
        label="Adicionar endereço"
        onPress={() => controller.navigateToSearchByZipCodeScreen()}
      />
    </AccountFrame>
  );
}
