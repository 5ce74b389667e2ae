import { type Camera, CameraException, clock, type Photo } from '@zq-bc/ports';
import { scanDocument } from '~/platform/documentScanner';

export class DocumentScannerCameraImpl implements Camera {
  async takePhoto(): Promise<Photo> {
    const base64 = await scanDocument(25);
    if (!base64) throw new CameraException();
    return {
      base64,
      filename: `scanned-image-${clock.now().toISOString()}`,
      size: this.getImageSize(base64),
    };
  }

  getImageSize(base64: string): number {
    return base64.length * 0.75 - this.checkFinalCharacters(base64);
  }

  checkFinalCharacters(base64: string): number {
    return base64.endsWith('==') ? 2 : 1;
  }
}
