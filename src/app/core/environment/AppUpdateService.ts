import { filledText } from '~/platform/readers';
import { Container } from '../container';
import { EnvironmentService } from './EnvironmentService';
import { FirestoreService } from './FirestoreService';

export interface AppUpdateInfo {
  latestVersion: string | null;
  minVersion: string | null;
  androidStoreLink: string | null;
  iosStoreLink: string | null;
}

export class AppUpdateService {
  /** Follows the document that names the newest and the oldest usable version. */
  onAppUpdateChange(callback: (info: AppUpdateInfo) => void): () => void {
    const { remoteDocument } = Container.get(EnvironmentService);
    return Container.get(FirestoreService).listen('app-update', remoteDocument, snapshot => {
      const read = (field: keyof AppUpdateInfo) => snapshot.get(field, filledText) ?? null;
      callback({
        latestVersion: read('latestVersion'),
        minVersion: read('minVersion'),
        androidStoreLink: read('androidStoreLink'),
        iosStoreLink: read('iosStoreLink'),
      });
    });
  }
}
