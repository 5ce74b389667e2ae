import { type ScreenProps, useRefInject } from '@zq-bc/ports';

interface LoginScreenParams {
  username?: string;
  /** Known once the pre-login has asked. */
  userOnAzureWhitelist?: boolean;
}

export function LoginScreen({ route }: ScreenProps<LoginScreenParams>) {
  const { username, userOnAzureWhitelist = true } = route.params ?? {};
  return useRefInject('LoginContentFactory').create({ username }, userOnAzureWhitelist);
}
