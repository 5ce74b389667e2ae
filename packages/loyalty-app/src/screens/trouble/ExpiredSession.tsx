import { useEffect, useEffectEvent } from 'react';
import { startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { useSecAuth } from '../../providers/SecAuthProvider';
import type { ScreenProps } from '../../routes/family';
import { inDoubt } from './ErrorStatus';
import { Notice } from './Notice';
import { pictures } from './pictures';

const text = 'Acesse sua conta novamente para continuar juntando e trocando zolt.';

/** The programme's own app can't renew the session any more. */
export function ExpiredSession({ route }: ScreenProps<{ isInDoubt?: boolean } | undefined>) {
  const { logout } = useSecAuth();
  const signOut = useEffectEvent(logout);
  useEffect(() => void signOut(), []);

  return (
    <Notice
      picture={pictures.ExpiredSession}
      title="Sua sessão expirou"
      text={route.params?.isInDoubt ? `${text} ${inDoubt}` : text}
    >
      <Button text="Entrar na minha conta" onPress={() => startOver('Login')} />
      <Button
        text="Continuar no modo anônimo"
        buttonBackgroundColor="primaryLight"
        onPress={() => startOver('Home')}
      />
    </Notice>
  );
}
