import { Button } from '@zq-bc/design-system';
import { Frame, knownAfter, type ScreenProps, useRefInject, useResults } from '@zq-bc/ports';
import type { AddressInput, AddressRecord, ZipCodeAddress } from '@zq-bc-account/business-impl/contracts';
import { useRef, useState } from 'react';
import { type AddressFields, AddressForm, useAddressForm } from './AddressForm';

/** Changes an address of the address book. */
export function AddressEditionScreen({ route }: ScreenProps<'account/address/address-edition-screen'>) {
  const { addressId } = route.params;
  const controller = useRefInject('AddressEditController');
  const analytics = useRefInject('AnalyticsAccountController');
  const screen = useRefInject('ScreenNavHook');
  const [held, setHeld] = useState<AddressRecord>();
  /** What may hold: the address as it was opened, and what was sent since without an answer. */
  const known = useRef<readonly AddressInput[]>([]);
  const { form, fill, place } = useAddressForm();
  const [notice, setNotice] = useResults(controller);
  useResults<AddressRecord>(observer => controller.subscribeGetAddress(observer), {
    onSuccess: address => {
      setHeld(address);
      known.current = [address];
      fill(address);
    },
  });
  useResults<ZipCodeAddress>(observer => controller.subscribeGetZipCode(observer), {
    onSuccess: found => place(found, setNotice),
  });
  // What the customer has typed stays.
  screen.useFocusEffect(() => {
    if (!held) void controller.getAddressById(addressId);
  }, []);

  const search = (zipCode: string) => {
    setNotice(undefined);
    return controller.getAddressByZipCode(zipCode);
  };
  const save = async (address: AddressFields) => {
    setNotice(undefined);
    void analytics.getEvent('Address', 'AddressEdition')();
    const failure = await controller.updateAddress(addressId, address, known.current);
    known.current = knownAfter(known.current, address, failure);
  };
  if (held)
    return <AddressForm form={form} saved={held} notice={notice} onZipCode={search} onSubmit={save} />;
  return (
    <Frame notice={notice}>
      {notice && <Button label="Ver meus endereços" onPress={() => controller.navigateToAddressesScreen()} />}
    </Frame>
  );
}
