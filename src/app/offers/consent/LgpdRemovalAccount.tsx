import { type ReactNode, useState } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { ModalComponent } from '~/app/components/modal';
import { Body, Link } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { PushNotificationUseCase } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';

const TITLE = 'Exclusão de Conta';
const WARNING =
  'A exclusão de conta é um passo irrevogável, uma vez que você escolha excluir sua conta, todos os seus dados sensíveis e acessos serão excluídos';

async function removeAccount(): Promise<void> {
  const session = Container.get(UserProvider);
  await session.removeAccount(async () => {
    await Container.get(PushNotificationUseCase).disassociateDevice();
    await session.logout();
  });
}

/** Ends the sentence that is given with the way out for those who want no data kept at all. */
export function LgpdRemovalAccount({ children }: { children: ReactNode }) {
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);
  const confirm = () => {
    close();
    removeAccount().catch(captureException);
  };
  return (
    <>
      <Body>
        {children}
        {', ou '}
        <Link role="link" onPress={() => setAsked(true)}>
          acesse
        </Link>
        {' se optar por apagar os seus dados de conta.'}
      </Body>
      <ModalComponent isVisible={isAsked} onClose={close} accessibilityLabel={TITLE}>
        <AlertContent
          title={TITLE}
          description={WARNING}
          neutral={{ text: 'Cancel', onTap: close }}
          alert={{ text: 'OK', onTap: confirm }}
        />
      </ModalComponent>
    </>
  );
}
