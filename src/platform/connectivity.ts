import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// The phone says whether it is connected; no address outside is called to find out.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** The device's address in its network; on a mobile network phones don't tell it. */
export async function getIpAddress(): Promise<string> {
  const { details } = await NetInfo.fetch();
  return (details as { ipAddress?: string } | null)?.ipAddress || '0.0.0.0';
}

/** Android doesn't know at first, and calls that "not connected". */
const hasNetwork = ({ type, isConnected }: NetInfoState) => type === 'unknown' || isConnected !== false;

export const isConnected = async (): Promise<boolean> => hasNetwork(await NetInfo.fetch());

/** Reports at once and on every change whether the device is connected to a network. */
export function onConnectivityChange(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(state => listener(hasNetwork(state)));
}
