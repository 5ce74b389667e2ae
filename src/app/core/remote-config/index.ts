export { type BooleanKey, type RemoteConfigKey, RemoteConfigService } from './RemoteConfigService';
export { remoteConfigDefaults } from './remoteConfigDefaults';
