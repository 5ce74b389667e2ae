import { useRef } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormHandle, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { type ReCaptchaHandle, ReCaptchaV2Component } from '~/app/components/recaptcha';
import { TextField } from '~/app/components/text-field';
import { Body2, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatCpf } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { getDeviceId } from '~/platform/device';
import { AccountBody } from '../components/AccountBody';
import { ForgotPasswordProvider } from './ForgotPasswordProvider';
import { ForgotPasswordSelector } from './ForgotPasswordSelector';

async function askForCode(page: string, cpf: string, rcToken?: string): Promise<void> {
  const recovery = Container.get(ForgotPasswordProvider);
  const { channelCodeRecoveryOptions: channelCodeRecovery } = recovery.state;
  const device = await getDeviceId();
  await recovery.handleSubmit({
    data: { cpf, fieldValidation: 'cpf', identify: cpf, channelCodeRecovery, device, rcToken },
    onSuccess: ({ newRecoverPassword: { contact } }) => {
      if (!Navigation.isOpen(page)) return;
      Navigation.navigate('SMSCodeVerificationPage', { cpf, channelCodeRecovery, contact });
    },
  });
}

/** Finds the account by its CPF and has a recovery code sent. */
export function ForgotPasswordSelectorPage({ route }: PageProps<'ForgotPasswordSelectorPage'>) {
  const form = useRef<FormHandle>(null);
  const challenge = useRef<ReCaptchaHandle>(null);
  const cpf = useRef('');
  const { form: fields, forgotPassword } = Localized.strings;
  const { title, description } = forgotPassword.form;

  const submit = ({ data, error }: FormSubmitResult<{ cpf: string }>) => {
    if (Object.keys(error).length > 0) return;
    cpf.current = data.cpf;
    if (Container.get(ForgotPasswordProvider).state.enableRecaptcha) challenge.current?.open();
    else void askForCode(route.key, data.cpf);
  };
  return (
    <AccountBody>
      <Form ref={form} onSubmit={submit}>
        <H1>{title}</H1>
        <Body2>{description}</Body2>
        <VSeparator />
        <Form.Field
          name="cpf"
          initialValue={formatCpf(route.params?.cpf)}
          validators={[Validators.Required(fields.cpf.required), Validators.Cpf(fields.cpf.pattern)]}
        >
          <InputLabelOverField label={fields.cpf.label}>
            <TextField type={TextField.Type.CPF} placeholder={fields.cpf.placeholder} />
          </InputLabelOverField>
        </Form.Field>
        <ForgotPasswordSelector handleSubmit={() => form.current?.submit()} />
      </Form>
      <VSeparator />
      <LinkButton
        expanded
        text={forgotPassword.passwordRecoverySelectorPage.problemsCreatingYourPassword}
        onTap={() => Navigation.navigate('ContactsPage')}
      />
      <ReCaptchaV2Component
        context="recoveryPassword"
        reCaptchaRef={challenge}
        onReceiveToken={token => void askForCode(route.key, cpf.current, token)}
      />
    </AccountBody>
  );
}
