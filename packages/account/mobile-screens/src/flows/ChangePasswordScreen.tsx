import { Button } from '@zq-bc/design-system';
import { Field, Frame, useForm, useRefInject, useResults, useSubmission } from '@zq-bc/ports';
import { checkPassword, noPassword, PasswordPair } from '../components/PasswordPair';

/** Changes the password of the logged-in customer. */
export function ChangePasswordScreen() {
  const controller = useRefInject('ChangePasswordController');
  const form = useForm({ oldPassword: '', ...noPassword }, ({ oldPassword, ...next }) => ({
    oldPassword: !oldPassword && 'Digite sua senha atual',
    ...checkPassword(next),
  }));
  const [isLoading, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller);

  const save = () => {
    if (!form.check()) return;
    setNotice(undefined);
    const { oldPassword, password: newPassword } = form.values;
    void submit(() => controller.updatePassword({ oldPassword, newPassword }));
  };
  return (
    <Frame form={form} onSubmit={save} notice={notice}>
      <Field
        secureTextEntry
        label="Senha atual"
        autoCapitalize="none"
        autoComplete="current-password"
        {...form.field('oldPassword')}
      />
      <PasswordPair label="Nova senha" form={form} />
      <Button fullWidth label="Salvar" loading={isLoading} onPress={save} />
    </Frame>
  );
}
