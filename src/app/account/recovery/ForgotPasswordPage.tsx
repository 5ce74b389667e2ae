import { useTask } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldStore, Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { ReCaptchaComponent } from '~/app/components/recaptcha';
import { TextField } from '~/app/components/text-field';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Body, Body2, H1, Link } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatCpf, isCPF } from '~/app/core/format';
import { mutate, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { AuthProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { recoveryEvents } from './recoveryEvents';
import { tellNotSent } from './tellNotSent';

/** With its points and dash */
const CPF_LENGTH = 14;

/** The masked e-mail address of the account; an empty text when no account can be recovered, nothing while nobody knows. */
async function findContact(cpf: string): Promise<string | undefined> {
  const answer = await query('check-email-cpf', { data: cpf });
  if (answer.error) return undefined;
  const { userExist, hatchedEmail } = answer.data.checkEmailCpf;
  return (userExist && hatchedEmail) || '';
}

async function sendEmail(page: string, cpf: string, contact: string, rcToken?: string): Promise<void> {
  recoveryEvents.emailWanted();
  const answer = await mutate('recover-password', { cpf, rcToken }, { onError: recoveryEvents.emailFailed });
  if (!answer) return;
  // Only a plain no is a refusal.
  if (answer.recoverPassword === false) {
    tellNotSent();
    return;
  }
  recoveryEvents.emailSent();
  if (Navigation.isOpen(page)) Navigation.navigate('RecoverPasswordByEmailPage', { contact });
}

function UnknownCpfHelp() {
  const { cpfNonexistent, sacNumber } = Localized.strings.forgotPassword.form;
  const openLogin = () => {
    Navigation.dismissAllModals();
    Container.get(AuthProvider).navigateToLogin();
  };
  return (
    <>
      <Link role="link" onPress={openLogin}>
        {cpfNonexistent.wantCreate.join('')}
      </Link>
      <VSeparator small />
      <Body>{cpfNonexistent.sacMessage + sacNumber}</Body>
    </>
  );
}

function ForgotPassword({ route }: PageProps<'ForgotPasswordPage'>) {
  const typed = useRef('');
  const field = useRef<FieldStore>(null);
  const [isEmpty, setEmpty] = useState(!route.params?.cpf);
  const [trouble, setTrouble] = useState<'invalid' | 'unknown'>();
  const [isRunning, run] = useTask();
  /** Waits for the token that its request needs. */
  const [waiting, setWaiting] = useState<{ cpf: string; contact: string }>();
  const { form, forgotPassword } = Localized.strings;
  const { title, description, cpfEmpty, cpfInvalid, cpfNonexistent, sacNumber } = forgotPassword.form;
  const message = trouble && { invalid: cpfInvalid, unknown: cpfNonexistent }[trouble].errorMessage;

  const check = async (cpf: string) => {
    typed.current = cpf;
    const isWrong = cpf.length === CPF_LENGTH && !isCPF(cpf);
    setTrouble(isWrong ? 'invalid' : undefined);
    const contact = isCPF(cpf) ? await findContact(cpf) : undefined;
    if (typed.current === cpf && contact === '') setTrouble('unknown');
    return contact;
  };
  const clear = () => {
    field.current?.clear();
    field.current?.clearErrors();
    field.current?.input?.focus();
  };
  const submit = ({ data, error }: FormSubmitResult<{ CPF: string }>) => {
    if (waiting) return;
    if (Object.keys(error).length > 0) {
      if (data.CPF && !isCPF(data.CPF)) setTrouble('invalid');
      return;
    }
    void run(async () => {
      const contact = await check(data.CPF);
      if (contact) setWaiting({ cpf: data.CPF, contact });
    });
  };
  const send = (rcToken?: string) => {
    setWaiting(undefined);
    if (waiting) void run(() => sendEmail(route.key, waiting.cpf, waiting.contact, rcToken));
  };
  return (
    <AccountBody>
      <Form onSubmit={submit}>
        <H1>{title}</H1>
        <Body2>{description}</Body2>
        <VSeparator />
        <Form.Field
          fieldRef={field}
          name="CPF"
          initialValue={formatCpf(route.params?.cpf)}
          onValueChange={(cpf: string) => {
            setEmpty(cpf === '');
            void check(cpf);
          }}
          validators={[Validators.Required(cpfEmpty.errorMessage), Validators.Cpf(cpfInvalid.errorMessage)]}
          externalErrors={message ? [{ name: 'externalError', message }] : []}
        >
          <InputLabelOverField label={form.cpf.label}>
            <TextField type={TextField.Type.CPF} placeholder={form.cpf.placeholder} hasRightButton={!isEmpty}>
              {!isEmpty && (
                <TouchableOpacityIcon
                  accessibilityLabel={Localized.strings.components.clearCpf}
                  onPress={clear}
                >
                  <AssetImage value="icon.atomic.close" size="xxsmall" />
                </TouchableOpacityIcon>
              )}
            </TextField>
          </InputLabelOverField>
        </Form.Field>
        {trouble === 'invalid' && <Body>{cpfInvalid.sacMessage + sacNumber}</Body>}
        {trouble === 'unknown' && <UnknownCpfHelp />}
        <VSeparator />
        <Form.Submit>
          <Button.Primary expanded text={forgotPassword.submit} loading={isRunning || Boolean(waiting)} />
        </Form.Submit>
      </Form>
      {waiting && <ReCaptchaComponent action="signinregister" onReceiveToken={send} />}
    </AccountBody>
  );
}

/** The older way to a new password: by a link in an e-mail. */
export class ForgotPasswordPage extends AppPageComponent<PageProps<'ForgotPasswordPage'>> {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    recoveryEvents.emailPageOpened();
  }

  override render() {
    return <ForgotPassword {...this.props} />;
  }
}
