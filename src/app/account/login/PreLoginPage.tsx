import { TitleFocus } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { useEffect } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { Root, VSeparator } from '~/app/components/layout';
import { IconTextField, TextField } from '~/app/components/text-field';
import { Body2, Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { AuthProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { checkOpener } from './checkOpener';
import type { LoginRoute } from './loginParams';

/** Asks which login takes this customer, and opens it in the place of this page. */
async function chooseLogin({ key, params }: LoginRoute, cpf: string): Promise<void> {
  const answer = await query('check-if-user-is-in-b2c', { username: cpf });
  if (answer.error || !Navigation.close(key)) return;
  Container.get(AuthProvider).navigateToLogin({
    fromPreLogin: true,
    whitelisted: answer.data.checkIfUserIsInB2C,
    // The opener's own data win, where it has some.
    props: { ...params, initialData: params?.initialData ?? { cpf } },
  });
}

/** Asks for the CPF first, because it decides how the customer logs in. */
export function PreLoginPage({ route }: PageProps<'PreLoginPage'>) {
  const [isLoading, run] = useTask();
  useEffect(() => checkOpener(route), [route]);
  const { form, preLogin, automationTestId } = Localized.strings;
  const [before, strong, after] = preLogin.description;

  const submit = ({ data, error }: FormSubmitResult<{ cpf: string }>) => {
    if (Object.keys(error).length === 0) void run(() => chooseLogin(route, data.cpf));
  };
  return (
    <Root>
      <Form onSubmit={submit}>
        <Form.Scroll keyboardAware>
          <Content>
            <VSeparator />
            <Centre>
              <AssetImage value="image.custom.logo" height={40} />
            </Centre>
            <VSeparator />
            <TitleFocus>
              <Body2 center>
                {before}
                <Bold>{strong}</Bold>
                {after}
              </Body2>
            </TitleFocus>
            <VSeparator />
            <Form.Field
              name="cpf"
              initialValue={route.params?.initialData?.cpf}
              validators={[Validators.Cpf(form.cpf.pattern), Validators.Required(form.cpf.required)]}
            >
              <InputLabelOverField label={form.cpf.label}>
                <IconTextField
                  type={TextField.Type.CPF}
                  placeholder={form.cpf.placeholder}
                  successIcon="icon.custom.success"
                  alertIcon="icon.custom.alert"
                  {...addTestId(automationTestId.login.checkEmailOrCpf.inputCpfOrEmailLogin)}
                />
              </InputLabelOverField>
            </Form.Field>
            <VSeparator />
            <Form.Submit>
              <Button.Primary
                expanded
                text={preLogin.submit}
                loading={isLoading}
                {...addTestId(automationTestId.login.signInButton)}
              />
            </Form.Submit>
          </Content>
        </Form.Scroll>
      </Form>
    </Root>
  );
}

const Content = styled(View)(({ spacing }) => ({ padding: spacing.gutter }));
const Centre = styled(View)({ alignItems: 'center' });
