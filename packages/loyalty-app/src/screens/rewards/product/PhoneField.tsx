/*
 * Keeps the mobile number that a reward is sent to and draws the field for it. The hook holds the
 * state in the parent, so that the parent can both pass it to the field and block its button on
 * the status.
 */
import { applyMask } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { TextField } from '../../../kit/TextField';
import { useUser } from '../../../providers/UserProvider';

const MOBILE = '(99) 99999-9999';

/** The number that a reward goes to, at first the member's own. "error" while it isn't complete. */
export function usePhone(isNeeded: boolean) {
  const { Phone_c: own } = useUser().user;
  // Undefined until the member types. After that the typed text wins even when it is empty, so
  // clearing the field doesn't bring the profile's number back.
  const [typed, setTyped] = useState<string>();
  // Drops the country code only when ten or more digits follow: "+5511999990000" becomes "(11)
  // 99999-0000", while "55999990000", where 55 is the area code, has nine left and stays whole.
  const text = typed ?? applyMask(String(own ?? '').replace(/^\+?55(?=\d{10})/, ''), MOBILE);
  const isComplete = text.length === MOBILE.length;
  return {
    text,
    change: setTyped,
    value: isNeeded ? text : null,
    status: isNeeded && !isComplete ? ('error' as const) : ('default' as const),
  };
}

export const PhoneField = ({ phone }: { phone: ReturnType<typeof usePhone> }) => (
  <View style={{ padding: 16 }}>
    <TextField
      type="custom"
      options={{ mask: MOBILE }}
      label="Celular que recebe o prêmio"
      inputMode="tel"
      value={phone.text}
      onChangeText={phone.change}
      status={phone.status}
      message="Digite o DDD e o número do celular"
    />
  </View>
);
