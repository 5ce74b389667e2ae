import { useEffect, useEffectEvent } from 'react';
import type { RemoteConfigKit } from '../core/hostKits';
import { navigationRef, startOver } from '../core/navigation';
import { partnerInitials } from '../core/settings';
import { Statusbar } from '../kit/Statusbar';
import { platform } from '../platform';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { useMain } from '../providers/MainProvider';
import { useUser } from '../providers/UserProvider';
import { linkingFor } from '../routes/linkingConfig';
import type { AppProps } from './App';
import { ParamsController } from './ParamsController';
import { ScreenTree } from './ScreenTree';

const HOUR = 3600;

/** What cannot be fetched stays as it was. */
async function updateRemoteConfig(kit: RemoteConfigKit): Promise<void> {
  await kit.setDefaults({ message: 'Sistema temporariamente indisponível', title: 'Ops' });
  await kit.fetch(HOUR);
  await kit.activate();
}

/** The programme's app as an app of its own. */
export function OwnApp({ memberNumber, analytics, remoteConfig, onGoBack, ...params }: AppProps) {
  const { prefixDeeplink } = useApiConfig().config;
  const { isRestored } = useAuth();
  const { memberNumberContext } = useMain();
  const { findUser } = useUser();
  const remoteConfigKit = remoteConfig?.();
  // The phone opens links of both kinds in the app, also before the programme has told its own prefix.
  const { ZOLT_CAMPAIGN_URL, ZOLT_SCHEME } = platform().settings;

  const update = useEffectEvent(() => remoteConfigKit && updateRemoteConfig(remoteConfigKit).catch(() => {}));
  useEffect(() => void update(), []);

  // Whichever screen a link opens first counts on the member's record.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each member has their own
  useEffect(() => findUser(), [findUser, memberNumberContext]);

  /** Another tab leads to the home before the app is left. */
  const leave = () => {
    if (navigationRef.getCurrentRoute()?.name === 'HomePage') onGoBack?.();
    else startOver('Home');
  };

  return (
    <>
      <Statusbar />
      <ScreenTree
        linking={linkingFor([prefixDeeplink, ZOLT_CAMPAIGN_URL, `${ZOLT_SCHEME}:/`])}
        onLeave={leave}
        onShow={name => platform().tagCrashReports?.('current_screen', name)}
      >
        {/* Before that the app would ask as a visitor. */}
        {isRestored && (
          <ParamsController
            {...params}
            partner={partnerInitials.ZOLT}
            member={memberNumber}
            analytics={analytics?.()}
            remoteConfig={remoteConfigKit}
            onGoBack={onGoBack}
          />
        )}
      </ScreenTree>
    </>
  );
}
