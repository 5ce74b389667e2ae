import { Container } from '../container';
import { EnvironmentService } from '../environment';
import { setAppsFlyerOptions } from './attribution';
import { configApp } from './configApp';
import { configEnvs, encryptStorage } from './configureStorage';

/** Everything that must be settled before the first screen is drawn. */
export async function configureApp(): Promise<void> {
  await encryptStorage();
  await configEnvs();
  const configured = configApp(Container.get(EnvironmentService).getAllVariables());
  // Needs the brand, and nobody needs it at once.
  void setAppsFlyerOptions();
  await configured;
}
