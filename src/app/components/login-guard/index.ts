export { LoginAbove, LoginGuard, useEndWithSession, useIsAskedBack } from './LoginGuard';
