import App from '@zq-bc/loyalty-app';
import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { LoadingView } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useCustomer } from '~/app/core/session';
import { ZoltProvider } from '../ZoltProvider';
import { embeddedEvents } from './embeddedEvents';
import { lendPlatform } from './lendPlatform';
import { useOpenScreens } from './openScreens';
import { useStatusStrip } from './statusStrip';

lendPlatform();

export interface EmbeddedZoltParams {
  /** The programme's screen to begin with. */
  initialRoute?: string;
}

/** What the programme leaves free for an iPhone's status bar. The shop has done so already. */
const STATUS_ROOM = 40;

const environment = Container.get(EnvironmentService);

/** The loyalty programme's own app, inside the shop. */
export function EmbeddedZolt({ route }: PageProps<'EmbeddedZolt'>) {
  const close = useClosePage();
  const cpf = useCustomer()?.cpf;
  const [token, setToken] = useState<string>();
  useStatusStrip();
  useOpenScreens();

  useEffect(() => {
    Container.get(ZoltProvider)
      .getZoltToken()
      .then(setToken, () => setToken(''));
  }, []);

  if (token === undefined) return <LoadingView />;
  return (
    <View style={{ flex: 1, marginTop: Platform.OS === 'ios' ? -STATUS_ROOM : 0 }}>
      <App
        jwtToken={`Bearer ${token}`}
        memberNumber={cpf?.replace(/\D/g, '')}
        partner={environment.getString('APP_NAME') === 'CALMITOV' ? 'CT' : 'QU'}
        environment={environment.getString('ENVIRONMENT')}
        initialRoute={route.params?.initialRoute || 'Home'}
        onGoBack={close}
        onGoPartnerScreen={close}
        onGoPartnerHome={close}
        {...embeddedEvents}
      />
    </View>
  );
}
