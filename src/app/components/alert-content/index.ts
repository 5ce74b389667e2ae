export { AlertContent } from './AlertContent';
