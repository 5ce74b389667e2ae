import { Column } from '@zq-bc/design-system';
import App from '@zq-bc/loyalty-app';
import { navigationRef } from '@zq-bc/loyalty-app/src/core/navigation';
import { useStatusBar } from '@zq-bc/loyalty-app/src/kit/StatusBarProvider';
import { AppProvider } from '@zq-bc/loyalty-app/src/providers/AppProvider';
import { BackHandler, Platform, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { FootRoom } from '~/app/components/foot-room';
import { SingleTaps } from '~/app/navigation/SingleTaps';
import { buildEnvironment } from '~/platform/buildEnvironment';
import {
  analyticsKit,
  attributionKit,
  FBSettings,
  Geolocation,
  PushIOManager,
  Rate,
  remoteConfigKit,
} from './kits';
import { Recaptcha } from './Recaptcha';

/** Only Android's apps close themselves. */
const leave = () => {
  if (Platform.OS === 'android') BackHandler.exitApp();
};

/** What the programme itself leaves free for an iPhone's status bar */
const STATUS_ROOM = 40;

function Screens() {
  const { top } = useSafeAreaInsets();
  const { color } = useStatusBar();
  const room = Platform.OS === 'ios' ? Math.max(0, top - STATUS_ROOM) : top;
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <View style={{ height: room, backgroundColor: color }} />
      <FootRoom>
        <App
          {...attributionKit}
          environment={buildEnvironment.ENV}
          onGoBack={leave}
          analytics={() => analyticsKit}
          remoteConfig={() => remoteConfigKit}
          FBSettings={FBSettings}
          Geolocation={Geolocation}
          PushIOManager={PushIOManager}
          Rate={Rate}
          Recaptcha={Recaptcha}
        />
      </FootRoom>
    </View>
  );
}

export const ZoltApp = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <SingleTaps navigation={navigationRef}>
      <Column>
        <AppProvider>
          <Screens />
        </AppProvider>
      </Column>
    </SingleTaps>
  </SafeAreaProvider>
);
