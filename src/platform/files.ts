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

/** Takes away every PDF that was kept, also by the viewer, which leaves each bank slip behind. Never fails. */
export function removePdfs(): void {
  try {
    for (const file of [...Paths.document.list(), ...Paths.cache.list()])
      if (file instanceof File && file.name.endsWith('.pdf')) file.delete();
  } catch (error) {
    recordError(error as Error);
  }
}
