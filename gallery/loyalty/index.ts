export { bars } from './bars';
export { buttons } from './buttons';
export { cards } from './cards';
export { choices } from './choices';
export { contents } from './contents';
export { lists } from './lists';
export { overlays } from './overlays';
export { progress } from './progress';
