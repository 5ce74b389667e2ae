export { buttons } from './buttons';
export { controls } from './controls';
export { fields } from './fields';
