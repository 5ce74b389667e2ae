import { Container } from '../container';
import { type BooleanKey, RemoteConfigService } from './RemoteConfigService';

export const isOn = (key: BooleanKey): boolean => Container.get(RemoteConfigService).getBoolean(key);

/** Whether the account package takes over from a page of the host. */
export const isAccountOn = (key: BooleanKey): boolean => isOn('enable_micro_account') && isOn(key);
