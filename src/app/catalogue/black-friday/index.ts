export { BlackFridayProvider } from './BlackFridayProvider';
export { BlackFridayTag, WrappedBlackFridayTag } from './BlackFridayTag';
