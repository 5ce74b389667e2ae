import { Button, Link, masks } from '@zq-bc/design-system';
import {
  Field,
  Frame,
  formatCpf,
  isCpf,
  type ScreenProps,
  useForm,
  useRefInject,
  useResults,
} from '@zq-bc/ports';
import type { AvailableChannels } from '@zq-bc-account/business-impl/contracts';
import { takesSms } from '@zq-bc-account/business-impl/rules';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { RadioOption } from '../components/RadioOption';
import { useCodeRequest } from '../components/useCodeRequest';

const channels = [
  { id: 'sms', label: 'Receber código por SMS', contact: 'telephone', event: 'setSMSTag' },
  { id: 'email', label: 'Receber código por e-mail', contact: 'email', event: 'setEmailTag' },
] as const;
const [, email] = channels;

/** Has a code sent that confirms an account or recovers a password. */
export function ChannelsScreen({ route }: ScreenProps<'account/available/channels-select-screen'>) {
  const { isForgotPasswordFlow = false, isEnabledRecaptchaFlag = true, ...given } = route.params;
  const confirmation = useRefInject('AccountConfirmationController');
  const recovery = useRefInject('ForgotPasswordController');
  const navigator = useRefInject('Navigator');
  const analytics = useRefInject('AnalyticsAccountController');
  const [contacts, setContacts] = useState<AvailableChannels>(given);
  const hasContacts = Boolean(contacts.email || contacts.telephone);
  const offered = hasContacts && !takesSms(contacts.telephone) ? ([email] as const) : channels;
  const [chosen, setChannel] = useState<string>();
  const { id: channel, contact, event } = offered.find(({ id }) => id === chosen) ?? offered[0];
  const form = useForm({ cpf: isCpf(given.cpf ?? '') ? formatCpf(given.cpf ?? '') : '' }, values => ({
    cpf: !isCpf(values.cpf) && 'CPF inválido',
  }));
  const { cpf } = form.values;

  const enterCode = (sentTo?: string | null) => {
    const params = { isForgotPasswordFlow, isEnabledRecaptchaFlag, cpf, channel, contact: sentTo };
    navigator.navigate('account/available/code-screen', params);
  };
  const [refusal, setRefusal] = useResults(confirmation, {
    onSuccess: () => enterCode(contacts[contact]),
  });
  const [failure, setFailure] = useResults(recovery, { onSuccess: answer => enterCode(answer.contact) });

  useEffect(() => {
    if (isForgotPasswordFlow) void analytics.getEvent('Available', 'ForgotPasswordView')();
  }, [analytics, isForgotPasswordFlow]);

  const isKnown = Boolean(given.email || given.telephone);
  useEffect(() => {
    if (isForgotPasswordFlow || isKnown || !isCpf(cpf)) return;
    let isAsked = true;
    void confirmation.getAvailableChannels(cpf, '').then(found => isAsked && found && setContacts(found));
    return () => {
      isAsked = false;
      setContacts({});
    };
  }, [confirmation, cpf, isForgotPasswordFlow, isKnown]);

  const onSend = () => {
    setRefusal(undefined);
    setFailure(undefined);
  };
  const code = { isForgotPasswordFlow, isEnabledRecaptchaFlag, cpf, channel, onSend };
  const { requestCode, isSending, challenge } = useCodeRequest(code);
  const proceed = () => {
    if (!form.check() || isSending) return;
    if (isForgotPasswordFlow) void analytics.getEvent('Available', event)();
    else if (channel === 'email') void analytics.getEvent('SignUp', 'ActivateEmailSignUp')();
    requestCode();
  };

  return (
    <Frame
      form={form}
      onSubmit={proceed}
      title={isForgotPasswordFlow ? 'Esqueceu sua senha?' : 'Confirme sua conta'}
      notice={refusal ?? failure}
    >
      <Field label="CPF" inputMode="numeric" disabled={isKnown} {...form.field('cpf', masks.cpf)} />
      <View role="radiogroup" aria-label="Como receber o código">
        {offered.map(option => (
          <RadioOption
            key={option.id}
            label={option.label}
            detail={isForgotPasswordFlow ? undefined : contacts[option.contact]}
            selected={channel === option.id}
            onPress={() => setChannel(option.id)}
          />
        ))}
      </View>
      <Button fullWidth label="Continuar" loading={isSending} onPress={proceed} />
      {isForgotPasswordFlow && (
        <Link
          text="Problemas para criar sua senha?"
          onPress={() => navigator.navigate('account/user/recovery-contacts-screen')}
        />
      )}
      {challenge}
    </Frame>
  );
}
