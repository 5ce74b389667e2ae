import { askBackend } from './localBackend';

/** Browsers don't know their address; whom they ask sees it. */
export async function getIpAddress(): Promise<string> {
  const { ip } = await askBackend<{ ip: string }>('network-address', { timeout: 5000 });
  return ip;
}

export const isConnected = async (): Promise<boolean> => globalThis.navigator?.onLine !== false;

/** Reports at once and on every change whether the browser is connected to a network. */
export function onConnectivityChange(listener: (isConnected: boolean) => void): () => void {
  const report = () => listener(globalThis.navigator?.onLine !== false);
  report();
  globalThis.addEventListener?.('online', report);
  globalThis.addEventListener?.('offline', report);
  return () => {
    globalThis.removeEventListener?.('online', report);
    globalThis.removeEventListener?.('offline', report);
  };
}
