/**
 * Shows a web address over the app, in the phone's browser. Unlike `Linking.openURL` it never brings an address back that the
 * app has claimed.
 */
export async function openBrowserTab(address: string): Promise<void> {
  const { openBrowserAsync } = await import('expo-web-browser');
  await openBrowserAsync(address);
}
