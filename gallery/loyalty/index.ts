export { buttons } from './buttons';
export { cards } from './cards';
export { lists } from './lists';
