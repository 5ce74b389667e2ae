export { RatingsProvider } from './RatingsProvider';
