import { Button } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { isGoodPair, PasswordPair } from '../components/PasswordPair';
import { useController } from '../components/useController';

/** Changes the password of the logged-in customer. */
export function ChangePasswordScreen() {
  const controller = useRefInject('ChangePasswordController');
  const [oldPassword, setOldPassword] = useState('');
  const [passwords, setPasswords] = useState({ password: '', confirmation: '' });
  const [isChecked, setChecked] = useState(false);
  const [isLoading, submit] = useSubmission();
  const [notice, setNotice] = useController(controller);

  const save = () => {
    setChecked(true);
    if (!oldPassword || !isGoodPair(passwords)) return;
    setNotice(undefined);
    void submit(() => controller.updatePassword({ oldPassword, newPassword: passwords.password }));
  };
  return (
    <AccountFrame title="Alterar senha" notice={notice}>
      <Field
        secureTextEntry
        autoCapitalize="none"
        label="Senha atual"
        value={oldPassword}
        onChangeText={setOldPassword}
        problem={isChecked && !oldPassword && 'Digite sua senha atual'}
      />
      <PasswordPair label="Nova senha" value={passwords} onChange={setPasswords} isChecked={isChecked} />
      <Button fullWidth label="Salvar" loading={isLoading} onPress={save} />
    </AccountFrame>
  );
}
