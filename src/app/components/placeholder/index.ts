export { Placeholder, type PlaceholderProps } from './Placeholder';
export { PlaceholderType } from './placeholderType';
