export { type MaxymiserContent, MaxymiserProvider } from './MaxymiserProvider';
