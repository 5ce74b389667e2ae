export { AdherenceProvider } from './contracts';
