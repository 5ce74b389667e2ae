import { Button, masks } from '@zq-bc/design-system';
import { isCpf, useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { useClosing } from '../components/useClosing';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';

const failed = { message: 'Não foi possível continuar. Tente novamente.' };

/** Asks for the CPF, which decides how the customer logs in. */
export function PreLoginScreen() {
  const controller = useRefInject('PreLoginController');
  const [cpf, setCpf] = useState('');
  const form = useForm();
  const [isLoading, submit] = useSubmission();
  const closing = useClosing();
  const [notice, setNotice] = useController(controller, {
    onError: () => {
      setNotice(failed);
    },
  });

  const proceed = () => {
    form.check();
    if (!isCpf(cpf)) return;
    setNotice(undefined);
    void submit(() => controller.isUserOnAzureWhitelist(cpf, closing));
  };
  return (
    <AccountFrame form={form} onSubmit={proceed} title="Digite seu CPF para entrar" notice={notice}>
      <Field
        label="CPF"
        inputMode="numeric"
        mask={masks.cpf}
        value={cpf}
        onChangeText={setCpf}
        problem={form.isChecked && !isCpf(cpf) && (cpf ? 'CPF inválido' : 'Digite o CPF')}
      />
      <Button fullWidth label="Continuar" loading={isLoading} onPress={proceed} />
    </AccountFrame>
  );
}
