import type { Camera, CameraFactory, DIContainerImpl } from '@zq-bc/ports';
import { isOn } from '~/app/core/remote-config';
import { DocumentScannerCameraImpl } from '../../adapters/DocumentScannerCameraImpl';
import { ImagePickerCamera } from '../../adapters/ImagePickerCamera';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';

/** Decides with which camera customers photograph their prescriptions. */
export class CameraFactoryProvider extends AbstractModuleWrappersProvider implements CameraFactory {
  private camera: Camera = new ImagePickerCamera();

  provideDependencies(container: DIContainerImpl): void {
    try {
      const scans = isOn('controlled_allow_scanner_camera');
      if (scans) this.camera = new DocumentScannerCameraImpl();
    } catch (error) {
      console.log('CameraFactoryProvider', error);
    }
    container.single('CameraFactory', () => this);
  }

  getCamera(): Camera {
    return this.camera;
  }
}
