export { bootstrapApp } from './bootstrapApp';
export { configureApp } from './configureApp';
