export { AlertContent, AlertContent2, AlertContentSubscription } from './AlertContent';
