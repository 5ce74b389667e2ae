export { AppProvider } from './AppProvider';
export type { ScreenFactoryFactory } from './navigation/ScreenFactoryFactory';
export type { ScreenGroups } from './navigation/ScreenGroups';
