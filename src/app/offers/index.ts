export { LgpdProvider, type LgpdRecord } from './consent/LgpdProvider';
export type { Zivo } from './state/offerSections';
export { ZivoAnalytics } from './state/ZivoAnalytics';
export { ZivoProvider } from './state/ZivoProvider';
