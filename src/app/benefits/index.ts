export { BenviraProvider } from './contracts';
