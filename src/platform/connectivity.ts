import NetInfo from '@react-native-community/netinfo';

// The phone says whether it is connected; no address outside is called to find out.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Reports at once and on every change whether the device is connected to a network. */
export function onConnectivityChange(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false));
}
