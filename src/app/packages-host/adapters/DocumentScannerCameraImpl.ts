import { type Camera, CameraException, clock, type Photo } from '@zq-bc/ports';
import { FlashMessageService } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { scanDocument } from '~/platform/documentScanner';

export class DocumentScannerCameraImpl implements Camera {
  async takePhoto(): Promise<Photo> {
    const page = await scanDocument(25);
    if (!page) throw new CameraException();
    const { base64, hasMore } = page;
    if (hasMore) FlashMessageService.show({ message: Localized.strings.controlled.upload.first_page_only });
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
