import { Button } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { isGoodPair, PasswordPair } from '../components/PasswordPair';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';

/** Changes the password of the logged-in customer. */
export function ChangePasswordScreen() {
  const controller = useRefInject('ChangePasswordController');
  const [oldPassword, setOldPassword] = useState('');
  const [passwords, setPasswords] = useState({ password: '', confirmation: '' });
  const form = useForm();
  const [isLoading, submit] = useSubmission();
  const [notice, setNotice] = useController(controller);

  const save = () => {
    form.check();
    if (!oldPassword || !isGoodPair(passwords)) return;
    setNotice(undefined);
    void submit(() => controller.updatePassword({ oldPassword, newPassword: passwords.password }));
  };
  return (
    <AccountFrame form={form} onSubmit={save} title="Alterar senha" notice={notice}>
      <Field
        secureTextEntry
        autoCapitalize="none"
        label="Senha atual"
        value={oldPassword}
        onChangeText={setOldPassword}
        problem={form.isChecked && !oldPassword && 'Digite sua senha atual'}
      />
      <PasswordPair label="Nova senha" value={passwords} onChange={setPasswords} isChecked={form.isChecked} />
      <Button fullWidth label="Salvar" loading={isLoading} onPress={save} />
    </AccountFrame>
  );
}
