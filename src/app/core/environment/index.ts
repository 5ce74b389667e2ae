export { AppInfoService } from './AppInfoService';
export { type AppUpdateInfo, AppUpdateService } from './AppUpdateService';
export { type EnvironmentKey, EnvironmentService, Environments } from './EnvironmentService';
export { type DocumentSnapshot, FirestoreService } from './FirestoreService';
export { PasswordVaultService } from './PasswordVaultService';
export { RemoteFeatureSwitchService } from './RemoteFeatureSwitchService';
