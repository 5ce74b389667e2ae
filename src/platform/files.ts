import { File, Paths } from 'expo-file-system';
import { keepOutOfBackups } from './backup';
import { recordError } from './crashReporting';

/** Keeps a PDF among the app's own files, in place of an earlier one of that name, and shows it. */
export async function openPdf(name: string, base64: string): Promise<void> {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  await file.write(base64, { encoding: 'base64' });
  await keepOutOfBackups(name).catch(recordError);
  await file.preview({ mimeType: 'application/pdf' });
}

/** Android's scanner leaves there all that it ever took. */
export const SCANNER_FOLDER = 'mlkit_docscan_ui_client';

/** Where a prescription's photo lies until it has been read: the camera's and the gallery's, its smaller copy, the scanner's */
const photoFolders = ['ImagePicker', 'ImageManipulator', SCANNER_FOLDER];

/**
 * Takes away every PDF that was kept, also by the viewer, which leaves each bank slip behind, and photos that something has kept
 * from being sent. Never fails.
 */
export function removeCustomersFiles(): void {
  try {
    for (const entry of [...Paths.document.list(), ...Paths.cache.list()])
      if (entry instanceof File ? entry.name.endsWith('.pdf') : photoFolders.includes(entry.name))
        entry.delete();
  } catch (error) {
    recordError(error as Error);
  }
}
