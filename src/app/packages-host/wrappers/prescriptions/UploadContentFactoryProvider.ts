import type { DIContainerImpl } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';

/** Decides whether a customer may attach several prescriptions or one. */
export class UploadContentFactoryProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    const allowsSeveral = Container.get(RemoteConfigService).getBoolean('controlled_allow_multiple_files');
    const chosen = container.inject(
      allowsSeveral ? 'DefaultUploadContentFactory' : 'SimpleUploadContentFactory',
    );
    container.single('PrescriptionUploadContentFactory', () => chosen);
  }
}
