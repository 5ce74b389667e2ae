export { LgpdProvider, type LgpdRecord, type Zivo, ZivoProvider, zivoCardFactory } from './contracts';
export { ZivoAnalytics } from './ZivoAnalytics';
