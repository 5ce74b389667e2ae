import { View } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { Localized } from '~/app/core/texts';
import { WebView } from '~/platform/WebView';
import { silentPage } from './silentPage';

interface ReCaptchaProps {
  /** What the customer is about to do. */
  action: string;
  /** Told a token, or nothing when the service can't be reached. */
  onReceiveToken: (token?: string) => void;
}

/** Asks the reCAPTCHA service for a token without showing anything. It asks once, when it is mounted. */
export function ReCaptchaComponent({ action, onReceiveToken }: ReCaptchaProps) {
  const environment = Container.get(EnvironmentService);
  const settings = {
    siteKey: environment.getString('RECAPTCHA_SITEKEY'),
    script: environment.getString('RECAPTCHA_SCRIPT_URL'),
  };
  return (
    <View aria-hidden style={{ width: 0, height: 0, overflow: 'hidden' }}>
      <WebView
        title={Localized.strings.components.recaptcha}
        source={{ html: silentPage(settings, action), baseUrl: environment.getString('RECAPTCHA_DOMAIN') }}
        onMessage={({ nativeEvent }) => onReceiveToken(JSON.parse(nativeEvent.data).token)}
      />
    </View>
  );
}
