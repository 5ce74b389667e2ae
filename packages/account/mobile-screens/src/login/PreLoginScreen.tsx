import { Button, masks } from '@zq-bc/design-system';
import { Field, Frame, isCpf, useForm, useInFront, useRefInject, useResults, useTask } from '@zq-bc/ports';

const failed = { message: 'Não foi possível continuar. Tente novamente.' };

/** Asks for the CPF, which decides how the customer logs in. */
export function PreLoginScreen() {
  const controller = useRefInject('PreLoginController');
  const form = useForm({ cpf: '' }, ({ cpf }) => ({
    cpf: !isCpf(cpf) && (cpf ? 'CPF inválido' : 'Digite o CPF'),
  }));
  const [isLoading, start] = useTask();
  const isInFront = useInFront();
  const [notice, setNotice] = useResults(controller, {
    onError: () => {
      setNotice(failed);
    },
  });

  const proceed = () => {
    if (!form.check()) return;
    setNotice(undefined);
    void start(() => controller.isUserOnAzureWhitelist(form.values.cpf, isInFront));
  };
  return (
    <Frame form={form} onSubmit={proceed} title="Digite seu CPF para entrar" notice={notice}>
      <Field label="CPF" inputMode="numeric" {...form.field('cpf', masks.cpf)} />
      <Button fullWidth label="Continuar" loading={isLoading} onPress={proceed} />
    </Frame>
  );
}
