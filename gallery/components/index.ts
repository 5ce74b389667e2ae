export { buttons } from './buttons';
export { messages } from './messages';
export { pictures } from './pictures';
export { ratings } from './ratings';
export { texts } from './texts';
