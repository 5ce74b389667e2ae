import { buildEnvironment } from '~/platform/buildEnvironment';
import type { DocumentData } from '~/platform/remoteDocuments';
import { Container } from '../container';
import { Environments } from './EnvironmentService';
import { FirestoreService } from './FirestoreService';

export class PasswordVaultService {
  /** The settings that the remote environment document lays over the build's own. */
  getEnvironmentVariables(): Promise<DocumentData | undefined> {
    return Container.get(FirestoreService).read('envs', buildEnvironment.ENVIRONMENT || Environments.PROD);
  }
}
