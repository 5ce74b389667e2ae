import { Button, TextField } from '@zq-bc/design-system';
import { useState } from 'react';
import { toOnlyNumbers } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { ModalHeader } from './ModalHeader';

const LENGTH = 8;

interface BuyAndPickUpSearchByZipcodeProps {
  zipCode: string;
  handleCepSubmit: (zipCode: string) => void;
}

/** Asks for the postal code near which to look for stores. */
export function BuyAndPickUpSearchByZipcode({ zipCode, handleCepSubmit }: BuyAndPickUpSearchByZipcodeProps) {
  const [typed, setTyped] = useState(zipCode);
  const isComplete = toOnlyNumbers(typed).length === LENGTH;
  const submit = () => {
    if (isComplete) handleCepSubmit(typed);
  };
  const { buyAndPickUp, form } = Localized.strings;
  const { title, description } = buyAndPickUp.searchByZipcode;
  return (
    <ModalHeader icon="icon.custom.buyAndPickup.buyAndPickupGps" title={title} description={description}>
      <TextField
        fullWidth
        label={form.address.zipCode.label}
        mask={{ mask: '99999-999' }}
        keyboardType="numeric"
        autoComplete="postal-code"
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={submit}
      />
      <Button fullWidth label={buyAndPickUp.searchForStores} disabled={!isComplete} onPress={submit} />
    </ModalHeader>
  );
}
