import { Frame, useRefInject, Waiting } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from '../components/Header';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';

/** The programme's regulation. */
export function AdherenceTermsScreen() {
  const controller = useRefInject('RegulationController');
  const environment = useRefInject('EnvironmentConfig');
  const WebPage = useRefInject('WebPage');
  const navigation = useRefInject('ScreenNavHook');
  const closePage = navigation.useClosePage();
  const send = useEvents('RegulationTearms');
  const [{ loading }, flashMessage] = useToldState(controller);
  const [hasAsked, setAsked] = useState(false);
  navigation.useFocusEffect(() => {
    setAsked(true);
    void controller.getRegulation();
  }, []);

  const document = encodeURIComponent(environment.getByKey('ADHERENCE_REGULATION_URL'));
  const uri = `${environment.getByKey('DOCUMENT_VIEWER_URL')}?embedded=true&url=${document}`;
  const goBack = () => {
    send('Back');
    closePage();
  };
  return (
    <Frame isWhole notice={flashMessage} header={<Header title="Regulamento" onBackPress={goBack} />}>
      {loading || !hasAsked ? <Waiting style={styles.waiting} /> : <WebPage title="Regulamento" uri={uri} />}
    </Frame>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
