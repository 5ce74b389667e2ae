/*
 * Collects the reason for leaving, either one of the listed texts or the member's own words. The
 * radios and the text field feed a single derived reason, which enables the button. Going on wraps
 * it with the member number into an incident that the confirmation screen receives in its params.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Radio } from '../../kit/Radio';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { makeIncidentObject, OTHER_REASON, reasons } from './incident';

const question =
  'Sentimos muito que você queira cancelar a sua conta, mas respeitamos sua decisão. Por favor, nos conte o motivo.';

/** Asks why the member leaves. */
export function CancelAccountReason({ navigation }: ScreenProps) {
  const { MemberNumber } = useUser().user;
  const [chosen, setChosen] = useState<string>();
  const [ownReason, setOwnReason] = useState('');
  const isOther = chosen === OTHER_REASON;
  // With the "other" choice the typed text counts, so the button stays disabled until something is
  // written. Text typed earlier is kept when another radio is chosen, but isn't used.
  const reason = isOther ? ownReason : chosen;

  // The empty fallback satisfies the types; the button is disabled while there is no reason.
  const goOn = () =>
    navigation.navigate('CancelAccountConfirmation', {
      incident: makeIncidentObject(MemberNumber, reason ?? ''),
    });

  return (
    <Page title="Cancelar conta" foot={<Button text="Continuar" disabled={!reason} onPress={goOn} />}>
      <View style={{ gap: 16, padding: 16 }}>
        <Text colorName="grey9">{question}</Text>
        <View role="radiogroup" aria-label="Motivo">
          {reasons.map(text => (
            <Radio key={text} checked={text === chosen} onPress={() => setChosen(text)}>
              <Text colorName="grey8" style={{ flexShrink: 1, paddingVertical: 10, paddingLeft: 12 }}>
                {text}
              </Text>
            </Radio>
          ))}
        </View>
        {isOther && <TextField label="Descreva o motivo" value={ownReason} onChangeText={setOwnReason} />}
      </View>
    </Page>
  );
}
