import { Button } from '@zq-bc/design-system';
import { Frame, Message, useRefInject } from '@zq-bc/ports';

const Success = ({ title, onContinue }: { title: string; onContinue: () => void }) => (
  <Frame>
    <Message
      symbol="zqicon-lock"
      sign="zqicon-checkmark-circle"
      title={title}
      text="Agora é só entrar com seu CPF e sua senha."
    >
      <Button fullWidth label="Entrar" onPress={onContinue} />
    </Message>
  </Frame>
);

export function AccountConfirmationSuccessScreen() {
  const controller = useRefInject('AccountConfirmationController');
  return <Success title="Conta confirmada!" onContinue={() => controller.navigateToLoginScreen()} />;
}

export function PasswordRecoverySuccessScreen() {
  const controller = useRefInject('ForgotPasswordController');
  return <Success title="Senha atualizada!" onContinue={() => controller.navigateToLoginScreen()} />;
}
