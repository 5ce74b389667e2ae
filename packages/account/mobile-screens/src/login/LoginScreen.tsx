import { type ScreenProps, useRefInject } from '@zq-bc/ports';

export function LoginScreen({ route }: ScreenProps<'account/auth/login-screen'>) {
  const { username, userOnAzureWhitelist = true } = route.params ?? {};
  return useRefInject('LoginContentFactory').create({ username }, userOnAzureWhitelist);
}
