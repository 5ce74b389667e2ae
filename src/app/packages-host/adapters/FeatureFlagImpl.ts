import type { FeatureFlag, FlagValue } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';

export class FeatureFlagImpl implements FeatureFlag {
  private readonly remoteConfig = Container.get(RemoteConfigService);

  get(name: string): FlagValue {
    // Packages have keys of their own, which the host's table of defaults doesn't know.
    const key = name as never;
    return {
      asBoolean: this.remoteConfig.getBoolean(key),
      asNumber: this.remoteConfig.getNumber(key),
      asString: this.remoteConfig.getString(key),
    };
  }
}
