import { Button, masks } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { useController } from '../components/useController';
import { isCpf } from '../components/usernames';

const failed = { message: 'Não foi possível continuar. Tente novamente.' };

/** Asks for the CPF, which decides how the customer logs in. */
export function PreLoginScreen() {
  const controller = useRefInject('PreLoginController');
  const [cpf, setCpf] = useState('');
  const [isChecked, setChecked] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [notice, setNotice] = useController(controller, {
    onError: () => {
      setNotice(failed);
    },
  });

  const submit = async () => {
    setChecked(true);
    if (!isCpf(cpf)) return;
    setLoading(true);
    setNotice(undefined);
    await controller.isUserOnAzureWhitelist(cpf);
    setLoading(false);
  };
  return (
    <AccountFrame title="Digite seu CPF para entrar" notice={notice}>
      <Field
        label="CPF"
        inputMode="numeric"
        mask={masks.cpf}
        value={cpf}
        onChangeText={setCpf}
        onSubmitEditing={submit}
        problem={isChecked && !isCpf(cpf) && (cpf ? 'CPF inválido' : 'Digite o CPF')}
      />
      <Button fullWidth label="Continuar" loading={isLoading} onPress={submit} />
    </AccountFrame>
  );
}
