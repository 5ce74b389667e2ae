import { Button, Radio } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { AvailableChannels } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ReCaptchaHandle } from '../../contracts';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { useController } from '../components/useController';
import { isCpf, maskCpf } from '../components/usernames';

interface ChannelsParams extends AvailableChannels {
  isForgotPasswordFlow?: boolean;
  /** What the customer typed at the login; it may be an e-mail address. */
  cpf?: string;
  isEnabledRecaptchaFlag?: boolean;
}

const channels = [
  { id: 'sms', label: 'Receber código por SMS', contact: 'telephone' },
  { id: 'email', label: 'Receber código por e-mail', contact: 'email' },
] as const;

/** Has a code sent that confirms an account or recovers a password. */
export function ChannelsScreen({ route }: ScreenProps<ChannelsParams>) {
  const { isForgotPasswordFlow = false, isEnabledRecaptchaFlag = true, ...given } = route.params ?? {};
  const confirmation = useRefInject('AccountConfirmationController');
  const recovery = useRefInject('ForgotPasswordController');
  const navigator = useRefInject('Navigator');
  const phone = useRefInject('AccountDevice');
  const theme = useRefInject('Theme');
  const Challenge = useRefInject('ReCaptchaChallenge');
  const { passwordSiteKey, domain } = useRefInject('RecaptchaController').getKeys();
  const challenge = useRef<ReCaptchaHandle>(null);
  const [cpf, setCpf] = useState(isCpf(given.cpf ?? '') ? maskCpf(given.cpf ?? '') : '');
  const [channel, setChannel] = useState<string>('sms');
  const [contacts, setContacts] = useState<AvailableChannels>(given);
  const [isChecked, setChecked] = useState(false);
  const [isLoading, setLoading] = useState(false);

  const enterCode = (contact?: string | null) =>
    navigator.navigate('account/available/code-screen', { isForgotPasswordFlow, cpf, channel, contact });
  const [refusal] = useController(confirmation, {
    onSuccess: () => enterCode(channel === 'sms' ? contacts.telephone : contacts.email),
  });
  const [failure] = useController(recovery, { onSuccess: ({ contact }) => enterCode(contact) });

  const isKnown = Boolean(given.email || given.telephone);
  useEffect(() => {
    if (isForgotPasswordFlow || isKnown || !isCpf(cpf)) return;
    void confirmation.getAvailableChannels(cpf, '').then(found => found && setContacts(found));
  }, [confirmation, cpf, isForgotPasswordFlow, isKnown]);

  const askForCode = async (rcToken?: string) => {
    setLoading(true);
    const device = await phone.getId();
    if (isForgotPasswordFlow) {
      const request = { cpf, fieldValidation: 'cpf', identify: cpf, channelCodeRecovery: channel, device };
      await recovery.recoveryPassword(request, rcToken);
    } else {
      const service = 'account-confirmation';
      const request = { service, channel, device, validationField: 'cpf', validationValue: cpf };
      await confirmation.sendConfirmationCode(request);
    }
    setLoading(false);
  };
  const submit = () => {
    setChecked(true);
    if (!isCpf(cpf)) return;
    if (isForgotPasswordFlow && isEnabledRecaptchaFlag) challenge.current?.open();
    else void askForCode();
  };
  const text = { color: theme.get('colors.globalContent900'), fontFamily: theme.get('fontFamily.openSans') };

  return (
    <AccountFrame
      title={isForgotPasswordFlow ? 'Esqueceu sua senha?' : 'Confirme sua conta'}
      notice={refusal ?? failure}
    >
      <Field
        label="CPF"
        inputMode="numeric"
        value={cpf}
        onChangeText={typed => setCpf(maskCpf(typed))}
        problem={isChecked && !isCpf(cpf) && 'CPF inválido'}
      />
      <View role="radiogroup">
        {channels.map(({ id, label, contact }) => (
          <View key={id} style={styles.channel}>
            <Radio accessibilityLabel={label} selected={channel === id} onPress={() => setChannel(id)} />
            <Text style={[styles.label, text]} onPress={() => setChannel(id)}>
              {[label, !isForgotPasswordFlow && contacts[contact]].filter(Boolean).join('\n')}
            </Text>
          </View>
        ))}
      </View>
      <Button fullWidth label="Continuar" loading={isLoading} onPress={submit} />
      <Challenge
        ref={challenge}
        siteKey={passwordSiteKey}
        domain={domain}
        onReceiveToken={token => void askForCode(token)}
      />
    </AccountFrame>
  );
}

const styles = StyleSheet.create({
  channel: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  label: { flex: 1, fontSize: 16, lineHeight: 24 },
});
