import { Window } from '@zq-bc/design-system';
import { type Ref, useImperativeHandle, useState } from 'react';
import { SafeRoom } from '~/app/components/foot-room';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { WebView } from '~/platform/WebView';
import { challengePage } from './challengePage';
import { HeaderReCaptchaV2 } from './HeaderReCaptchaV2';

export interface ReCaptchaHandle {
  open(): void;
}

export interface ReCaptchaChallengeProps {
  siteKey: string;
  /** The address under which the challenge runs; the site key is made for it. */
  domain: string;
  onReceiveToken: (token: string) => void;
  ref?: Ref<ReCaptchaHandle>;
}

const Screen = styled(SafeRoom)(({ color }) => ({ flex: 1, backgroundColor: color.white }));

/** A page over everything else on which a customer shows to be no robot. Its owner opens it. */
export function ReCaptchaChallenge({ siteKey, domain, onReceiveToken, ref }: ReCaptchaChallengeProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true) }), []);

  const receive = (message: string) => {
    const { token } = JSON.parse(message);
    if (!token) return;
    close();
    onReceiveToken(token);
  };
  // A closing sheet would take the focus back from the page that the token leads to.
  if (!isOpen) return null;
  const script = Container.get(EnvironmentService).getString('RECAPTCHA_SCRIPT_URL');
  return (
    <Window
      visible
      saysName
      aria-label={Localized.strings.components.securityCheck}
      animationType="slide"
      onRequestClose={close}
    >
      <Screen>
        <HeaderReCaptchaV2 onTap={close} />
        <WebView
          title={Localized.strings.components.recaptcha}
          source={{ html: challengePage({ siteKey, script }), baseUrl: domain }}
          onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
        />
      </Screen>
    </Window>
  );
}
