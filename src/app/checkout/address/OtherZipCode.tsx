import { useTask } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { ModalOneFieldForm } from '~/app/cart/shared';
import { LinkButton } from '~/app/components/link-button';
import { Spinner } from '~/app/components/spinner';
import { Localized } from '~/app/core/texts';
import { changeZipCode } from './addDeliveryAddress';

/** Takes another postal code, which quotes and prices follow before there is an address. */
export function OtherZipCode() {
  const [isOpen, setOpen] = useState(false);
  const [isChecking, start] = useTask();
  const { other, title, label, submit: buttonText } = Localized.strings.components.delivery.freight;
  return (
    <>
      <View style={{ minHeight: 44, justifyContent: 'center' }}>
        {isChecking ? <Spinner /> : <LinkButton text={other} onTap={() => setOpen(true)} />}
      </View>
      <ModalOneFieldForm
        visible={isOpen}
        zipCodeInput
        {...{ title, label, buttonText }}
        onSubmit={zipCode => void start(() => changeZipCode(zipCode))}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
