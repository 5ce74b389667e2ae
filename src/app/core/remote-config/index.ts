export { type BooleanKey, type RemoteConfigKey, RemoteConfigService } from './RemoteConfigService';
export { remoteConfigDefaults } from './remoteConfigDefaults';
export { isAccountOn, isOn } from './switches';
