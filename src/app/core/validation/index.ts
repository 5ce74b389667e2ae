export * from './analyticsValues';
export { openAppSettings, showSettingsAlert } from './appSettings';
