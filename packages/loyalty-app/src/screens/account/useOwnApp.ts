import { Platform } from 'react-native';
import { openLink } from '../../core/openLink';
import { useApiConfig } from '../../providers/ApiConfigProvider';

/** Opens the programme's own app, or its page in the store where the phone doesn't have it. */
export function useOwnApp(): () => Promise<void> {
  const { config, getConfigByName } = useApiConfig();
  return async () => {
    if (!config.deeplink || (await openLink(config.deeplink))) return;
    await openLink(getConfigByName('appStores', Platform.OS));
  };
}
