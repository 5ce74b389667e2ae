import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { AddressRecord, ZipCodeAddress } from '@zq-bc-account/business-impl/contracts';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { useController, useResults } from '../components/useController';
import { type AddressFields, AddressForm, toFields } from './AddressForm';

/** Changes an address of the address book. */
export function AddressEditionScreen({ route }: ScreenProps<{ addressId?: string }>) {
  const addressId = route.params?.addressId ?? '';
  const controller = useRefInject('AddressEditController');
  const analytics = useRefInject('AnalyticsAccountController');
  const screen = useRefInject('ScreenNavHook');
  const [held, setHeld] = useState<AddressRecord>();
  const [fields, setFields] = useState<AddressFields>();
  const [notice, setNotice] = useController(controller);
  useResults<AddressRecord>(observer => controller.subscribeGetAddress(observer), {
    onSuccess: address => {
      setHeld(address);
      setFields(toFields(address));
    },
  });
  useResults<ZipCodeAddress>(observer => controller.subscribeGetZipCode(observer), {
    onSuccess: address => {
      // The answer may come for a code that has been corrected since.
      if (!fields || address.zipCode !== fields.zipCode) return;
      const { number, complement, name } = fields;
      setFields({ ...toFields(address), number, complement, name });
    },
  });
  screen.useFocusEffect(() => void controller.getAddressById(addressId), []);

  const save = async (address: AddressFields) => {
    setNotice(undefined);
    void analytics.getEvent('Address', 'AddressEdition')();
    await controller.updateAddress(addressId, {
      ...address,
      phone: held?.phone,
      isDefault: held?.isDefault,
    });
  };
  return (
    <AccountFrame notice={notice}>
      {!fields && notice && (
        <Button label="Ver meus endereços" onPress={() => controller.navigateToAddressesScreen()} />
      )}
      {fields && (
        <AddressForm
          fields={fields}
          onChange={setFields}
          onZipCode={zipCode => {
            setNotice(undefined);
            void controller.getAddressByZipCode(zipCode);
          }}
          onSubmit={save}
        />
      )}
    </AccountFrame>
  );
}
