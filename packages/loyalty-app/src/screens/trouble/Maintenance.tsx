import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { startOver } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useAuth } from '../../providers/AuthProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { standingOf } from '../start/standing';
import { Notice } from './Notice';
import { pictures } from './pictures';

interface Texts {
  title: string;
  message: string;
}

const usualTexts: Texts = {
  title: 'Sistema em manutenção',
  message: 'Nossos sistemas estão sendo atualizados para melhorar sua experiência na Zolt',
};

/** What the programme says of its maintenance; else what its own app was told to say. */
function useTexts(): Texts {
  const { businessMessages } = useApiConfig().config;
  const { remoteConfig } = useParams();
  const [texts] = useState(() => {
    const told = businessMessages.find(({ type }) => type === 'Availability');
    const read = (key: string) => remoteConfig?.getValue(key).asString() ?? '';
    const given = told ?? { title: read('maintenanceTitle'), message: read('maintenanceMessage') };
    return given.title ? given : usualTexts;
  });
  return texts;
}

const inDoubt = 'Não recebemos a confirmação do seu último pedido: confira seu saldo quando voltarmos.';

const HALF_A_MINUTE = 30_000;

/** The programme is closed for a while. The page finds out when it opens again, be it that the member comes back or waits. */
export function Maintenance({ route }: ScreenProps<{ isInDoubt?: boolean } | undefined>) {
  const { title, message } = useTexts();
  const { onGoBack } = useParams();
  const { user, getUser } = useUser();
  const { isLogged } = useAuth();
  const { getConfig } = useApiConfig();
  const { trackScreenView } = useAnalytics();
  const hasReturned = useRef(false);

  useEffect(() => void trackScreenView('page_view', `erro-${title}`), [trackScreenView, title]);

  const lookAgain = useEffectEvent(async () => {
    hasReturned.current = true;
    if (isLogged) void getUser();
    // Nobody knows a visitor, but they get the app's settings.
    else if (await getConfig()) startOver('Home');
  });
  useEffect(() => {
    let last = AppState.currentState;
    const listening = AppState.addEventListener('change', next => {
      if (next === 'active' && ['inactive', 'background'].includes(String(last))) void lookAgain();
      last = next;
    });
    return () => listening.remove();
  }, []);
  useFocusEffect(
    useCallback(() => {
      // biome-ignore lint/plugin: asks again, counts nothing
      const looking = setInterval(() => void lookAgain(), HALF_A_MINUTE);
      return () => clearInterval(looking);
    }, []),
  );

  useEffect(() => {
    if (!hasReturned.current || !user.MemberNumber) return;
    // Who hasn't registered yet does that first.
    startOver(isStandAlone() || standingOf(user) === 'member' ? 'Home' : 'Greeting');
  }, [user]);

  return (
    <Notice
      picture={pictures.Maintenance}
      title={title}
      text={route.params?.isInDoubt ? `${message} ${inDoubt}` : message}
    >
      {!isStandAlone() && <Button text="Voltar para a loja" onPress={onGoBack} />}
    </Notice>
  );
}
