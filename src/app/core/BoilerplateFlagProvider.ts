import { Container } from './container';
import { RemoteConfigService } from './remote-config';

/** Whether the feature packages run beside the host's own pages. */
export class BoilerplateFlagProvider {
  get isEnabled(): boolean {
    return Container.get(RemoteConfigService).getBoolean('enable_boilerplate_micro4x');
  }
}
