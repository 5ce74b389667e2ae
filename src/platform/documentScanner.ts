import DocumentScanner, { ResponseType } from 'react-native-document-scanner-plugin';

/** Has the customer photograph and crop one document. Gives its image in Base64, or nothing when they gave up. */
export async function scanDocument(quality: number): Promise<string | undefined> {
  const { scannedImages } = await DocumentScanner.scanDocument({
    responseType: ResponseType.Base64,
    maxNumDocuments: 1,
    croppedImageQuality: quality,
  });
  return scannedImages?.[0];
}
