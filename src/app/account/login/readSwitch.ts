import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import type { LoginRoute } from './loginParams';

type Switch = Parameters<RemoteConfigService['getBoolean']>[0];

/** A remote-config switch of a login page. One that was opened directly reads none, and keeps to `otherwise`. */
export const readSwitch = ({ params }: LoginRoute, key: Switch, otherwise: boolean): boolean =>
  params?.navigateFromProvider ? Container.get(RemoteConfigService).getBoolean(key) : otherwise;
