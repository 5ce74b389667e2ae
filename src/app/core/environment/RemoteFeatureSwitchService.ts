import { flag } from '~/platform/readers';
import { Container } from '../container';
import { FirestoreService } from './FirestoreService';

const FEATURES_DOCUMENT = 'app';

export class RemoteFeatureSwitchService {
  onFeatureChange(callback: (features: { isPbmEnabled: boolean }) => void): () => void {
    return Container.get(FirestoreService).listen('features-switch', FEATURES_DOCUMENT, snapshot => {
      callback({ isPbmEnabled: snapshot.get('enable-pbm', flag) ?? false });
    });
  }
}
