export { buttons } from './buttons';
export { cards } from './cards';
export { controls } from './controls';
export { dates } from './dates';
export { fields } from './fields';
export { lists } from './lists';
export { logos } from './logos';
export { tokens } from './tokens';
