import { isOn } from './remote-config';

/** Whether the feature packages run beside the host's own pages. */
export class BoilerplateFlagProvider {
  get isEnabled(): boolean {
    return isOn('enable_boilerplate_micro4x');
  }
}
