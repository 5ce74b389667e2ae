import { getDeviceId } from './device';
import { report } from './events';

export interface AttributionOptions {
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
