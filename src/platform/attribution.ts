import { getDeviceId } from './device';
import { report } from './events';
import { askBackend } from './localBackend';

interface AttributionOptions {
  devKey: string;
  isDebug: boolean;
  onDeepLinkListener: boolean;
  onInstallConversionDataListener: boolean;
  appId: string;
  timeToWaitForATTUserAuthorization: number;
}

export async function initialise({ appId }: AttributionOptions): Promise<void> {
  report('attribution', { name: 'start', appId });
}

/** The id by which the attribution service knows this device. */
export function getAttributionId(): Promise<string> {
  return getDeviceId();
}

export async function logEvent(name: string, values: object): Promise<void> {
  report('attribution', { name, values });
}

/** The link that one of the service's own addresses stands for; nothing when it doesn't say so in time. */
export async function resolveLink(address: string, timeout: number): Promise<string | undefined> {
  const answer = askBackend<{ link?: string }>('attribution/links', { body: { address }, timeout });
  return (await answer.catch(() => undefined))?.link;
}
