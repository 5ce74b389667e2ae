export { badges } from './badges';
export { cards } from './cards';
export { search } from './search';
