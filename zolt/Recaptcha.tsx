import type { ChallengeProps } from '@zq-bc/loyalty-app/src/core/hostKits';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { silentPage } from '~/app/components/recaptcha/silentPage';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { WebView } from '~/platform/WebView';

/** How long the service may take. */
const PATIENCE = 30_000;

/** Asks the shop's reCAPTCHA service for a token, each time it is opened, without showing anything. */
export function Recaptcha({
  ref,
  siteKey = buildEnvironment.RECAPTCHA_KEY,
  baseUrl = `https://${buildEnvironment.APP_ID}`,
  onVerify,
  onExpire,
  onError,
}: ChallengeProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true) }), []);

  const expire = useEffectEvent(() => {
    setOpen(false);
    onExpire();
  });
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => expire(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const receive = (message: string) => {
    const { token } = JSON.parse(message);
    setOpen(false);
    if (token) onVerify(token);
    else onError();
  };

  if (!isOpen) return null;
  const html = silentPage({ siteKey, script: buildEnvironment.RECAPTCHA_SCRIPT_URL }, 'login');
  return (
    <View aria-hidden style={{ width: 0, height: 0, overflow: 'hidden' }}>
      <WebView
        title="reCAPTCHA"
        source={{ html, baseUrl }}
        onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      />
    </View>
  );
}
