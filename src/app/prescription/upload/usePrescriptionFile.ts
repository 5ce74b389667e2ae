import { windowClosed } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { isTooLarge } from '@zq-bc-controlled/business-impl/contracts';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { scanDocument } from '~/platform/documentScanner';
import {
  askForPhotos,
  getPhotoFile,
  mayUsePhotos,
  type PhotoFile,
  type PhotoSource,
  sizeOfBase64,
} from '~/platform/photoFiles';

const SCAN_QUALITY = 40;

type Notice =
  | 'camera_error_camera_unavailable'
  | 'camera_error_permission'
  | 'camera_error_others'
  | 'cannot_open_gallery'
  | 'photo_max_size'
  | 'first_page_only';

const hints: Notice[] = ['photo_max_size', 'first_page_only'];

const notify = (notice: Notice) =>
  FlashMessageService.show({
    type: hints.includes(notice) ? FlashMessageType.Info : FlashMessageType.Error,
    message: Localized.strings.controlled.upload[notice],
  });

function noticeOf(error: unknown): Notice {
  const text = String((error as { code?: string }).code ?? error);
  if (/permission/i.test(text)) return 'camera_error_permission';
  return /unavailable/i.test(text) ? 'camera_error_camera_unavailable' : 'camera_error_others';
}

async function scan(): Promise<PhotoFile | undefined> {
  const page = await scanDocument(SCAN_QUALITY);
  if (!page) {
    notify('camera_error_others');
    return undefined;
  }
  const { base64, hasMore } = page;
  if (hasMore) notify('first_page_only');
  return { base64, fileName: 'Receita escaneada.jpg', type: 'image/jpg', size: sizeOfBase64(base64) };
}

/** The one file of a prescription, and where the customer gets it from. */
export function usePrescriptionFile() {
  const [file, setFile] = useState<PhotoFile>();
  const [isChoosing, setChoosing] = useState(false);
  const allowed = useRef<Partial<Record<PhotoSource, boolean>>>({});
  const [, start] = useTask();
  useEffect(() => {
    for (const source of ['camera', 'library'] as const)
      mayUsePhotos(source)
        .then(isAllowed => {
          allowed.current[source] ||= isAllowed;
        })
        .catch(captureException);
  }, []);

  /** A file that is too large leaves the earlier one in place. */
  function accept(picked: PhotoFile): boolean {
    const fits = !isTooLarge(picked);
    if (fits) setFile(picked);
    else notify('photo_max_size');
    return fits;
  }

  async function take(source: PhotoSource): Promise<void> {
    allowed.current[source] ||= await askForPhotos(source);
    if (!allowed.current[source]) {
      notify(source === 'camera' ? 'camera_error_camera_unavailable' : 'cannot_open_gallery');
      setChoosing(false);
      return;
    }
    setChoosing(false);
    await windowClosed();
    if (source === 'camera' && isOn('controlled_allow_scanner_camera')) {
      const scanned = await scan();
      if (!scanned || !accept(scanned)) {
        await windowClosed();
        setChoosing(true);
      }
    } else {
      const picked = await getPhotoFile(source).catch(error => notify(noticeOf(error)));
      if (picked) accept(picked);
    }
    Keyboard.dismiss();
  }

  /** One at a time: a second tap opens no second camera. */
  const choose = (source: PhotoSource) =>
    void start(() => take(source).catch(error => notify(noticeOf(error))));
  return {
    file,
    isChoosing,
    choose,
    open: () => setChoosing(true),
    close: () => setChoosing(false),
    remove: () => setFile(undefined),
  };
}
