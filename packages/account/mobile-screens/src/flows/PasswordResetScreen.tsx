import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { isGoodPair, PasswordPair } from '../components/PasswordPair';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';

const refused = { message: 'Não foi possível atualizar a senha do usuário' };

/** Sets a new password with a code that was found right. */
export function PasswordResetScreen({ route }: ScreenProps<{ code: string; device: string }>) {
  const controller = useRefInject('ForgotPasswordController');
  const [passwords, setPasswords] = useState({ password: '', confirmation: '' });
  const form = useForm();
  const [isLoading, submit] = useSubmission();
  const [notice, setNotice] = useController(controller, {
    onSuccess: ({ success }) => {
      if (success) controller.navigateToPasswordRecoverySuccessScreen();
      else setNotice(refused);
    },
  });

  const save = () => {
    form.check();
    if (!isGoodPair(passwords)) return;
    setNotice(undefined);
    const { code, device } = route.params;
    void submit(() => controller.resetPassword(code, device, passwords.password));
  };
  return (
    <AccountFrame form={form} onSubmit={save} title="Crie sua nova senha" notice={notice}>
      <PasswordPair label="Nova senha" value={passwords} onChange={setPasswords} isChecked={form.isChecked} />
      <Button fullWidth label="Salvar nova senha" loading={isLoading} onPress={save} />
    </AccountFrame>
  );
}
