import { Platform } from 'react-native';

/** Where the app's own web pages lie. */
const folder = Platform.select({
  android: 'file:///android_asset/Web.bundle/',
  ios: 'Web.bundle/',
  default: `${globalThis.location?.origin}/Web.bundle/`,
});

export const localPageAddress = (fileName: string) => folder + fileName;

/** iOS tells the whole path of a file inside the app. */
export function isLocalPage(address: string): boolean {
  return Platform.OS === 'ios' ? /^file:.*\/Web\.bundle\//.test(address) : address.startsWith(folder);
}
