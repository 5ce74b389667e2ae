import { Button, TextField } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { AccountFrame, type Notice } from '../components/AccountFrame';
import { isCpf, maskCpf } from '../components/usernames';

const failed: Notice = { message: 'Não foi possível continuar. Tente novamente.' };

/** Asks for the CPF, which decides how the customer logs in. */
export function PreLoginScreen() {
  const controller = useRefInject('PreLoginController');
  const [cpf, setCpf] = useState('');
  const [isChecked, setChecked] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [notice, setNotice] = useState<Notice>();

  useEffect(() => {
    controller.subscribe({ onSuccess: () => setNotice(undefined), onError: () => setNotice(failed) });
    return () => controller.unsubscribe();
  }, [controller]);

  const submit = async () => {
    setChecked(true);
    if (!isCpf(cpf)) return;
    setLoading(true);
    await controller.isUserOnAzureWhitelist(cpf);
    setLoading(false);
  };
  return (
    <AccountFrame title="Digite seu CPF para entrar" notice={notice}>
      <TextField
        fullWidth
        label="CPF"
        inputMode="numeric"
        value={cpf}
        onChangeText={text => setCpf(maskCpf(text))}
        onSubmitEditing={submit}
        error={isChecked && !isCpf(cpf)}
        errorMessage={cpf ? 'CPF inválido' : 'Digite o CPF'}
      />
      <Button fullWidth label="Continuar" loading={isLoading} onPress={submit} />
    </AccountFrame>
  );
}
