import { useEffect } from 'react';
import { Platform } from 'react-native';
import { environments, isStandAlone } from '../core/settings';
import { platform } from '../platform';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import { useUser } from './UserProvider';

const isProduction = () => platform().settings.ENV === environments.PRODUCTION;

function usePushIOManagerValue() {
  const { PushIOManager } = useParams();
  const { isLogged } = useAuth();
  const { MemberNumber } = useUser().user;

  useEffect(() => {
    if (isLogged && MemberNumber)
      PushIOManager?.registerUserId?.(`${isProduction() ? 'ZLT' : 'TST'}${MemberNumber}`);
  }, [PushIOManager, isLogged, MemberNumber]);

  useEffect(() => {
    if (!isStandAlone()) return;
    const isForAll = Platform.OS === 'android' || isProduction();
    PushIOManager?.configure?.(
      isForAll ? 'pushio_config_prod.json' : 'pushio_config_dev_staging.json',
      () => {},
    );
  }, [PushIOManager]);

  return { PushIOManager };
}

/** Tells the push service whose phone this is. Inside a shop there is no such service. */
export const [PushIOManagerProvider, usePushIOManager] = createProvider(usePushIOManagerValue);
