import { buildEnvironment } from '~/platform/buildEnvironment';
import { Container } from '../container';
import { SecureStorageService } from '../storage/SecureStorageService';

export enum Environments {
  DEV = 'development',
  STG = 'staging',
  QA = 'qa',
  PROD = 'production',
}

export type EnvironmentKey = keyof typeof buildEnvironment;

/**
 * The app's settings: what the remote environment document set, else what the build was made with.
 * A development build knows only its own.
 */
export class EnvironmentService {
  private readonly isDevelopment = buildEnvironment.ENVIRONMENT === Environments.DEV;
  private readonly stored = Container.get(SecureStorageService);

  getString(key: EnvironmentKey): string {
    return this.remote(() => this.stored.getString(key)) ?? buildEnvironment[key] ?? '';
  }

  getBoolean(key: EnvironmentKey): boolean {
    return this.remote(() => this.stored.getBoolean(key)) ?? Boolean(buildEnvironment[key]);
  }

  getNumber(key: EnvironmentKey): number {
    return this.remote(() => this.stored.getNumber(key)) ?? Number(buildEnvironment[key] ?? 0);
  }

  getAllVariables(): Record<string, string> {
    if (this.isDevelopment) return buildEnvironment;
    return { ...buildEnvironment, ...this.stored.getAllKeysAsObject() };
  }

  /** Which of a collection's two remote documents is this build's. */
  get remoteDocument(): 'production' | 'staging' {
    return this.getString('ENVIRONMENT') === Environments.PROD ? 'production' : 'staging';
  }

  private remote<T>(read: () => T): T | undefined {
    return this.isDevelopment ? undefined : read();
  }
}
