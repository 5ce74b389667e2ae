import { Platform } from 'react-native';
import { awaitPicture, hasLostPicture } from './awaitedPicture';

test('a picture that was awaited as the app ended is missed once, at the next start', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await awaitPicture(async () => 'photo');
  await awaitPicture(() => Promise.reject(new Error('no camera'))).catch(() => {});
  expect(hasLostPicture()).toBe(false);
  void awaitPicture(() => new Promise(() => {}));
  expect([hasLostPicture(), hasLostPicture()]).toEqual([true, false]);
});
