import { messageFor, type ScreenProps, useRefInject, useResults } from '@zq-bc/ports';
import type { ZipCodeAddress } from '@zq-bc-account/business-impl/contracts';
import { AddressForm, useAddressForm } from './AddressForm';
import { unknownZipCode } from './zipCodes';

/** The second step of a new address. */
export function AddressCreationScreen({ route }: ScreenProps<'account/address/address-creation-screen'>) {
  const controller = useRefInject('AddressCreationController');
  const analytics = useRefInject('AnalyticsAccountController');
  const { form, place } = useAddressForm(route.params);
  const [notice, setNotice] = useResults(controller);
  useResults<ZipCodeAddress>(observer => controller.subscribeZipCode(observer), {
    onSuccess: found => place(found, setNotice),
  });

  const search = async (zipCode: string) => {
    setNotice(undefined);
    await controller
      .getAddressByZipCode(zipCode)
      .catch(error => setNotice({ message: messageFor(error, unknownZipCode) }));
  };
  return (
    <AddressForm
      form={form}
      notice={notice}
      onZipCode={search}
      onSubmit={async address => {
        setNotice(undefined);
        void analytics.getEvent('Address', 'AddressCreation')();
        await controller.createAddress(address, route.key);
      }}
    />
  );
}
