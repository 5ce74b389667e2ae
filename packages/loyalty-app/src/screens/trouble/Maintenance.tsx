import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { startOver } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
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

/** The programme is closed for a while. Whoever comes back to the app finds out whether it still is. */
export function Maintenance() {
  const { title, message } = useTexts();
  const { onGoBack } = useParams();
  const { user, getUser } = useUser();
  const { trackScreenView } = useAnalytics();
  const hasReturned = useRef(false);

  useEffect(() => void trackScreenView('page_view', `erro-${title}`), [trackScreenView, title]);

  const lookAgain = useEffectEvent(() => {
    hasReturned.current = true;
    void getUser();
  });
  useEffect(() => {
    let last = AppState.currentState;
    const listening = AppState.addEventListener('change', next => {
      if (next === 'active' && ['inactive', 'background'].includes(String(last))) lookAgain();
      last = next;
    });
    return () => listening.remove();
  }, []);

  useEffect(() => {
    if (!hasReturned.current || !user.MemberNumber) return;
    // Who hasn't registered yet does that first.
    startOver(isStandAlone() || standingOf(user) === 'member' ? 'Home' : 'Greeting');
  }, [user]);

  return (
    <Notice picture={pictures.Maintenance} title={title} text={message}>
      {!isStandAlone() && <Button text="Voltar para a loja" onPress={onGoBack} />}
    </Notice>
  );
}
