export { badges } from './badges';
export { cards } from './cards';
