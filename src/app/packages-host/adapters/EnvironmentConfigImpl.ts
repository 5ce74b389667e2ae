import type { EnvironmentConfig, EnvironmentKey } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { AppInfoService, EnvironmentService } from '~/app/core/environment';
import { buildEnvironment } from '~/platform/buildEnvironment';

/** The build's own address, key and brand: the remote environment document doesn't change them for the packages. */
export class EnvironmentConfigImpl implements EnvironmentConfig {
  private readonly environment = Container.get(EnvironmentService);

  getFlagName(): string {
    const { APP_NAME } = buildEnvironment;
    return APP_NAME.charAt(0).toUpperCase() + APP_NAME.slice(1).toLowerCase();
  }

  getBaseUrl(): string {
    return buildEnvironment.BASE_URL;
  }

  getApiKey(): string {
    return buildEnvironment.API_KEY;
  }

  getAppVersion(): string {
    return AppInfoService.getVersion();
  }

  getByKey(key: EnvironmentKey): string {
    return this.environment.getString(key);
  }
}
