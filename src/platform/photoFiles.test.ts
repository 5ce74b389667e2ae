import { toPhotoFile } from './photoFiles';

const jpeg = '/9j/4AAQSkZJRg==';

test.each([
  ['IMG_0042.HEIC', 'image/heic', jpeg, 'IMG_0042.jpg', 'image/jpeg'],
  ['receita.dra.png', 'image/png', 'iVBORw0KGgo=', 'receita.dra.png', 'image/png'],
  [null, undefined, jpeg, 'Receita.jpg', 'image/jpeg'],
])('%s of type %s is sent as what it holds', (fileName, mimeType, base64, name, type) => {
  const photo = toPhotoFile({
    uri: 'file:///1',
    width: 1,
    height: 1,
    fileSize: 9_999,
    fileName,
    mimeType,
    base64,
  });
  expect(photo).toEqual({ base64, fileName: name, type, size: Buffer.from(base64, 'base64').length });
});
