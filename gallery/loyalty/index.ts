export { buttons } from './buttons';
export { cards } from './cards';
export { choices } from './choices';
export { lists } from './lists';
export { progress } from './progress';
