import { File, Paths } from 'expo-file-system';

/** Keeps a PDF among the app's own files, in place of an earlier one of that name, and shows it. */
export async function openPdf(name: string, base64: string): Promise<void> {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  await file.write(base64, { encoding: 'base64' });
  await file.preview({ mimeType: 'application/pdf' });
}
