import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { ZipCodeAddress } from '@zq-bc-account/business-impl/contracts';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { useController, useResults } from '../components/useController';
import { AddressForm, toFields } from './AddressForm';
import { SearchByZipCodeScreen } from './SearchByZipCodeScreen';
import { unknownZipCode } from './zipCodes';

function NewAddress({ found }: { found: ZipCodeAddress }) {
  const controller = useRefInject('AddressCreationController');
  const analytics = useRefInject('AnalyticsAccountController');
  const [fields, setFields] = useState(() => toFields(found));
  const [notice, setNotice] = useController(controller);
  useResults<ZipCodeAddress>(observer => controller.subscribeZipCode(observer), {
    onSuccess: address => {
      // The answer may come for a code that has been corrected since.
      if (address.zipCode !== fields.zipCode) return;
      const { number, complement, name } = fields;
      setFields({ ...toFields(address), number, complement, name });
    },
  });

  const search = async (zipCode: string) => {
    setNotice(undefined);
    await controller.getAddressByZipCode(zipCode).catch(() => setNotice({ message: unknownZipCode }));
  };
  return (
    <AccountFrame notice={notice}>
      <AddressForm
        fields={fields}
        onChange={setFields}
        onZipCode={search}
        onSubmit={async address => {
          setNotice(undefined);
          void analytics.getEvent('Address', 'AddressCreation')();
          await controller.createAddress(address);
        }}
      />
    </AccountFrame>
  );
}

/** The second step of a new address. Whom a link leads here begins with the first. */
export function AddressCreationScreen({ route: { params } }: ScreenProps<ZipCodeAddress>) {
  return params?.zipCode ? <NewAddress found={params} /> : <SearchByZipCodeScreen />;
}
