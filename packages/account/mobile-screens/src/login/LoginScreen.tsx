import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';

export function LoginScreen({ route }: ScreenProps<'account/auth/login-screen'>) {
  const { username, userOnAzureWhitelist = true } = route.params ?? {};
  const analytics = useRefInject('AnalyticsAccountController');
  useEffect(() => void analytics.getEvent('Login', 'View')(), [analytics]);
  return useRefInject('LoginContentFactory').create({ username }, userOnAzureWhitelist);
}
