import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { isGoodPair, PasswordPair } from '../components/PasswordPair';
import { useController } from '../components/useController';

const refused = { message: 'Não foi possível atualizar a senha do usuário' };

/** Sets a new password with a code that was found right. */
export function PasswordResetScreen({ route }: ScreenProps<{ code: string; device: string }>) {
  const controller = useRefInject('ForgotPasswordController');
  const [passwords, setPasswords] = useState({ password: '', confirmation: '' });
  const [isChecked, setChecked] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [notice, setNotice] = useController(controller, {
    onSuccess: ({ success }) => {
      if (success) controller.navigateToPasswordRecoverySuccessScreen();
      else setNotice(refused);
    },
  });

  const submit = async () => {
    setChecked(true);
    if (!isGoodPair(passwords)) return;
    setLoading(true);
    setNotice(undefined);
    const { code, device } = route.params;
    await controller.resetPassword(code, device, passwords.password);
    setLoading(false);
  };
  return (
    <AccountFrame title="Crie sua nova senha" notice={notice}>
      <PasswordPair label="Nova senha" value={passwords} onChange={setPasswords} isChecked={isChecked} />
      <Button fullWidth label="Salvar nova senha" loading={isLoading} onPress={submit} />
    </AccountFrame>
  );
}
