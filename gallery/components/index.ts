export { buttons } from './buttons';
export { messages } from './messages';
export { pictures } from './pictures';
export { texts } from './texts';
