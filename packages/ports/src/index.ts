export { AbstractDIProvider, type PackageMain } from './container/AbstractDIProvider';
export { DIContainerImpl, packageService, type Registration } from './container/DIContainerImpl';
export { DIProvider, useRefInject } from './container/DIProvider';
// With a star, so that packages can add to the interface `Registrations`.
export * from './container/Registrations';
export { lazyScreen } from './navigation/lazyScreen';
export * from './navigation/Navigator';
export * from './navigation/ScreenInfo';
export { useLoaded } from './navigation/useLoaded';
export * from './networking/EndpointConfig';
export * from './networking/errors';
export * from './networking/FetchConfig';
export * from './networking/interceptors';
export * from './networking/Networking';
export * from './networking/Operations';
export * from './services/host';
export * from './services/hostFeatures';
export * from './services/phone';
export * from './services/theme';
