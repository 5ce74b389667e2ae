import type { DIContainerImpl } from '@zq-bc/ports';
import { isOn } from '~/app/core/remote-config';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';

/** Decides whether a customer may attach several prescriptions or one. */
export class UploadContentFactoryProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    const allowsSeveral = isOn('controlled_allow_multiple_files');
    const chosen = container.inject(
      allowsSeveral ? 'DefaultUploadContentFactory' : 'SimpleUploadContentFactory',
    );
    container.single('PrescriptionUploadContentFactory', () => chosen);
  }
}
