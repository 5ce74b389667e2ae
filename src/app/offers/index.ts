export { LgpdProvider, type LgpdRecord, type Zivo, ZivoProvider, zivoCardFactory } from './contracts';
export { offersTab } from './pages';
export { ZivoAnalytics } from './ZivoAnalytics';
