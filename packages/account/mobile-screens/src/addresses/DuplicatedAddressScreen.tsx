import { Button, Link } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useRefInject, zipCodeInText } from '@zq-bc/ports';
import { useEffect } from 'react';

const screenName = '/minha_conta/endereco/endereco_duplicado';

/** Asks what to do with a postal code that the address book has already. */
export function DuplicatedAddressScreen({ route }: ScreenProps<'account/address/duplicated-address-screen'>) {
  const { zipCodeAddress, addressId } = route.params;
  const controller = useRefInject('DuplicatedAddressController');
  const analytics = useRefInject('AnalyticsAccountController');
  useEffect(() => {
    void analytics.getEvent('DuplicatedAddress', 'DuplicatedAddressScreen')({ screenName });
  }, [analytics]);

  const { zipCode, street, district, city } = zipCodeAddress;
  return (
    <Frame title="Você já tem um endereço com este CEP">
      <BrandText>
        {[street, district, city].filter(Boolean).join(', ')}
        {'\n'}CEP {zipCodeInText(zipCode)}
      </BrandText>
      <Button
        fullWidth
        label="Usar o endereço que já tenho"
        onPress={() => {
          void analytics.getEvent('DuplicatedAddress', 'UseExistingAddress')();
          controller.keepExistingAddress(addressId);
        }}
      />
      <Button
        fullWidth
        styleType="secondary"
        label="Cadastrar um novo"
        onPress={() => {
          const params = { screenName, eventCategory: 'minha_conta' };
          void analytics.getEvent('DuplicatedAddress', 'ContinueRegisterNewAddress')(params);
          controller.continueRegister(zipCodeAddress);
        }}
      />
      <Link
        text="Sair sem salvar"
        onPress={() => {
          void analytics.getEvent('DuplicatedAddress', 'ExitWithoutSaving')();
          controller.exitWithoutSaving();
        }}
      />
    </Frame>
  );
}
