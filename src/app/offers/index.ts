export { LgpdProvider, type LgpdRecord, ZivoProvider } from './contracts';
export { offersTab } from './pages';
