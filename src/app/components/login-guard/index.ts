export { LoginAbove, LoginGuard, useIsAskedBack } from './LoginGuard';
