export { Button, FacebookButton } from './Button';
export type { ButtonProps } from './HostButton';
