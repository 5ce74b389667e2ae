export { bootstrapApp } from './bootstrapApp';
export { configureApp, whenConfigured } from './configureApp';
