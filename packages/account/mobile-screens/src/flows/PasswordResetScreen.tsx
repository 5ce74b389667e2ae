import { Button } from '@zq-bc/design-system';
import { Frame, type ScreenProps, useForm, useRefInject, useResults, useSubmission } from '@zq-bc/ports';
import { checkPassword, noPassword, PasswordPair } from '../components/PasswordPair';

const refused = { message: 'Não foi possível atualizar a senha do usuário' };

/** Sets a new password with a code that was found right. */
export function PasswordResetScreen({ route }: ScreenProps<'account/user/password-reset'>) {
  const controller = useRefInject('ForgotPasswordController');
  const form = useForm(noPassword, checkPassword);
  const [isLoading, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: ({ success }) => {
      if (success) controller.navigateToPasswordRecoverySuccessScreen();
      else setNotice(refused);
    },
  });

  const save = () => {
    if (!form.check()) return;
    setNotice(undefined);
    const { code, device } = route.params;
    void submit(() => controller.resetPassword(code, device, form.values.password));
  };
  return (
    <Frame form={form} onSubmit={save} title="Crie sua nova senha" notice={notice}>
      <PasswordPair label="Nova senha" form={form} />
      <Button fullWidth label="Salvar nova senha" loading={isLoading} onPress={save} />
    </Frame>
  );
}
