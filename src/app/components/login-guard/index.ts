export { LoginGuard } from './LoginGuard';
