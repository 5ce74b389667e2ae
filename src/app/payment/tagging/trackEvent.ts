import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';
import { getAppInstanceId, getSessionId } from '~/platform/analytics';
import { TagifyProvider } from './TagifyProvider';

async function send(name: string, params: object): Promise<void> {
  const instanceId = await getAppInstanceId().catch(() => undefined);
  const session_id = await getSessionId().catch(() => {
    throw new Error('session id inexistente');
  });
  const userId = Container.get(UserProvider).state.user?.id;
  await Container.get(TagifyProvider).sendTagifyEvent({
    origin: Platform.OS === 'ios' ? 'IOS' : 'ANDROID',
    brand: Container.get(EnvironmentService).getString('APP_NAME'),
    params: {
      app_instance_id: instanceId,
      timestamp_micros: Date.now() * 1000,
      user_id: userId === undefined ? null : String(userId),
      events: [{ name, params: { session_id, ...params } }],
    },
  });
}

/** Reports a step of a purchase through the back end. Nobody waits for it, and a failure stays here. */
export function trackEvent(name: string, params: object): void {
  send(name, params).catch(captureException);
}
