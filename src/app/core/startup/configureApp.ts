import { keepOutOfBackups } from '~/platform/backup';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { Container } from '../container';
import { EnvironmentService } from '../environment';
import { captureException } from '../logging';
import { RemoteConfigService } from '../remote-config';
import { configApp } from './configApp';
import { configEnvs, encryptStorage } from './configureStorage';
import { setAppsFlyerOptions } from './setAppsFlyerOptions';

let configured: Promise<void> | undefined;

/**
 * Everything that must be settled before the first screen is drawn. What the network doesn't tell in time stays
 * as the last start left it, or as the build has it.
 */
export function configureApp(): Promise<void> {
  configured = configure();
  return configured;
}

/** For what runs without a screen, whose start sets the app up. */
export const whenConfigured = (): Promise<void> => configured ?? configureApp();

async function configure(): Promise<void> {
  const interval = Number(buildEnvironment.REMOTE_CONFIG_INTERVAL);
  const remoteConfig = Container.get(RemoteConfigService).fetchAndActivate(interval);
  await Promise.all([encryptStorage().then(configEnvs), remoteConfig.catch(() => {})]);
  configApp(Container.get(EnvironmentService).getAllVariables());
  // Needs the brand, and nobody needs it at once.
  void setAppsFlyerOptions();
  keepOutOfBackups().catch(captureException);
}
