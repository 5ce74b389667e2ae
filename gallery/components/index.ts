export { buttons } from './buttons';
export { cameras } from './cameras';
export { forms } from './forms';
export { lists } from './lists';
export { messages } from './messages';
export { pictures } from './pictures';
export { ratings } from './ratings';
export { texts } from './texts';
